import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { clearAddressData, setManualAddressDetails, verifyAddressRequest } from '@/state/signUp/actions';
import type { ManualAddress } from '@/state/signUp/types';
import { useReturnWithAddress } from '../useReturnWithAddress';
import { manualSchema } from './manualSchema';

export interface ManualFields {
  buildingNumber: string;
  street: string;
  city: string;
  state: string;
  postcode: string;
}

const nothing: ManualFields = { buildingNumber: '', street: '', city: '', state: '', postcode: '' };

/** The form for a typed address. Where the back end checks addresses, it can suggest another one. */
export function useManualAddress() {
  const dispatch = useDispatch();
  const { countryCode, alpha3Code } = useCountry();
  const { redirect } = useRouteParams<'AddressManualPage'>();
  const returnWithAddress = useReturnWithAddress();
  const isVerified = useLDFlag(BooleanFlag.LOQATE_VERIFY);
  const isLoading = useLoading(verifyAddressRequest.loadingKey);
  const { control, handleSubmit, formState, getValues, setFocus } = useForm<ManualFields>({
    resolver: zodResolver(manualSchema(countryCode)),
    defaultValues: nothing,
    mode: 'onTouched',
  });

  /** The order of the keys is the order in which the lines of the address are shown. */
  const typed = (): ManualAddress => {
    const { buildingNumber, street, city, state, postcode } = getValues();
    const town = countryCode === CountryCode.US ? { city, state } : { city };
    return { buildingNumber, street, ...town, postcode };
  };

  const keepTyped = () => {
    dispatch(clearAddressData());
    dispatch(setManualAddressDetails(typed()));
    returnWithAddress();
  };

  const verify = ({ buildingNumber, street, city, state, postcode }: ManualFields) => {
    const address = { addressLine1: buildingNumber, addressLine2: street, city, state, postalCode: postcode };
    dispatch(verifyAddressRequest.start({ ...address, countryIso3: alpha3Code, redirect }));
  };

  return {
    control,
    errors: formState.errors,
    setFocus,
    isAmerican: countryCode === CountryCode.US,
    isLoading,
    submit: handleSubmit(isVerified ? verify : keepTyped),
    keepTyped,
    returnWithAddress,
  };
}
