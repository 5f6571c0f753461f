import { useEffect, useEffectEvent } from 'react';
import type { UseFormSetValue } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useCountry } from '@/state/app/useCountry';
import { verifyAddressRequest } from '@/state/signUp/actions';
import { signUpContactDataSelector } from '@/state/signUp/selectors';
import type { ContactData } from '@/state/signUp/types';
import { writeBirthday } from './birthday';
import type { PersonalFields } from './personalDetailsSchema';

const FILLED = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

/** Fills the form with what the applicant has entered on an earlier visit. */
export function usePrefill(setValue: UseFormSetValue<PersonalFields>) {
  const dispatch = useDispatch();
  const { countryCode, alpha3Code } = useCountry();
  const contact = useSelector(signUpContactDataSelector);

  const fill = useEffectEvent(({ firstName, lastName, dateOfBirth, address }: ContactData) => {
    if (firstName) setValue('firstName', firstName, FILLED);
    if (lastName) setValue('lastName', lastName, FILLED);
    if (dateOfBirth) setValue('dateOfBirth', writeBirthday(dateOfBirth, countryCode), FILLED);
    if (!address?.postalCode) return;
    dispatch(
      verifyAddressRequest.start({
        addressLine1: address.buildingNumber ?? '',
        addressLine2: address.street ?? '',
        city: address.city ?? '',
        state: '',
        postalCode: address.postalCode,
        countryIso3: alpha3Code,
        redirect: () => {},
        takeFirstResult: true,
      }),
    );
  });
  useEffect(() => {
    if (contact) fill(contact);
  }, [contact]);
}
