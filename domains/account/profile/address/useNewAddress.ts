import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAddressLabelFromValues } from '@/domains/address/addressValues';
import { useCountry } from '@/state/app/useCountry';
import { clearAddressData } from '@/state/signUp/actions';
import { signUpAddressRetrieveSelector, signUpManualAddressDetailsSelector } from '@/state/signUp/selectors';
import { getManualAddressFromValues, getRetrieveAddressFromValues } from './profileAddress';

/** The address that was chosen on the address screens: its lines to show, and the form in which it is saved. */
export function useNewAddress() {
  const dispatch = useDispatch();
  const { countryCode } = useCountry();
  const found = useSelector(signUpAddressRetrieveSelector);
  const typed = useSelector(signUpManualAddressDetailsSelector);

  // The address is cleared when the screen closes, or the next form that asks for one would offer it.
  useEffect(
    () => () => {
      dispatch(clearAddressData());
    },
    [dispatch],
  );

  if (found?.label) return { label: found.label, address: getRetrieveAddressFromValues(found, countryCode) };
  if (typed) {
    return {
      label: getAddressLabelFromValues(typed),
      address: getManualAddressFromValues(typed, countryCode),
    };
  }
  return { label: '' };
}
