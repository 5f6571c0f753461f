import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { useCountry } from '@/state/app/useCountry';
import { customerFormattedAddressSelector } from '@/state/customer/selectors';
import { clearAddressData } from '@/state/signUp/actions';
import {
  signUpAddressDetailsSelector,
  signUpAddressRetrieveSelector,
  signUpManualAddressDetailsSelector,
} from '@/state/signUp/selectors';
import type { AddressFormValues } from './addressForm';
import { fromLookup, fromService, fromTyped, getAddressLabelFromValues } from './addressValues';

/** Writes the address that was chosen for this form into it, and gives the lines to show. */
export function useChosenAddress(): string {
  const dispatch = useDispatch();
  const { setValue, trigger } = useFormContext<AddressFormValues>();
  const { countryCode } = useCountry();
  const found = useSelector(signUpAddressRetrieveSelector);
  const details = useSelector(signUpAddressDetailsSelector);
  const typed = useSelector(signUpManualAddressDetailsSelector);
  const registered = useSelector(customerFormattedAddressSelector);

  const copy = useEffectEvent((values?: AddressFormValues) => {
    if (!values) return;
    for (const [name, value] of Object.entries(values)) setValue(name as keyof AddressFormValues, value);
    if (!values.loqateAddress) setValue('loqateAddress', undefined);
    trigger();
  });
  useEffect(() => copy(found && fromLookup(found)), [found]);
  useEffect(() => copy(details && fromService(details, countryCode)), [details, countryCode]);
  useEffect(() => copy(typed && fromTyped(typed, countryCode)), [typed, countryCode]);

  // The chosen address is cleared when the form closes, so that the next form doesn't offer it.
  useEffect(
    () => () => {
      dispatch(clearAddressData());
    },
    [dispatch],
  );

  if (found) return found.label ?? '';
  if (details) return details.Label ?? '';
  if (typed) return getAddressLabelFromValues(typed);
  return registered.replace(/\n{2,}/g, '\n').trim();
}
