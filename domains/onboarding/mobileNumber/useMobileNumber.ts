import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { signUpContactNumberSelector, signUpCountryCodeSelector } from '@/state/signUp/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { numberSchema } from './numberSchema';
import { type Phone, usePhoneChecks } from './usePhoneChecks';

/** Has a code sent to the number that was typed, then opens the screen on which the customer enters the code. */
export function useMobileNumber(isEditMode: boolean) {
  const { navigate } = useNavigation();
  const isFocused = useIsFocused();
  const country = useCountry();
  const countryCallingCode = useSelector(signUpCountryCodeSelector) || country.countryCallingCode;
  const { sendingKey, sendCode } = usePhoneChecks(isEditMode);
  const { loading, success } = useRequestState(sendingKey);
  const [isTyped, setTyped] = useState(false);
  const [sentTo, setSentTo] = useState<Phone>();
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(numberSchema(country.countryCode)),
    defaultValues: { phoneNumber: useSelector(signUpContactNumberSelector) ?? '' },
  });

  const submit = handleSubmit(({ phoneNumber }) => {
    if (!isTyped || loading) return;
    const phone = { mobileNumber: phoneNumber, countryCallingCode };
    setSentTo(phone);
    sendCode(phone, false);
  });

  // Also runs when the customer comes back from the next screen. By then `sentTo` is empty, so they stay on this one.
  useWhen(success && isFocused, () => {
    if (!sentTo) return;
    setSentTo(undefined);
    setTyped(false);
    navigate(isEditMode ? RouteNames.EDIT_MOBILE_NUMBER_OTP : RouteNames.OTP, sentTo);
  });

  return {
    control,
    error: formState.errors.phoneNumber,
    countryCode: country.countryCode,
    countryCallingCode,
    isLoading: loading,
    canSubmit: isTyped && !loading,
    onTyped: (phoneNumber: string) => setTyped(phoneNumber !== ''),
    submit,
  };
}
