import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { format } from 'date-fns';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { noAddress } from '@/domains/address/addressForm';
import { getAddressFromValues } from '@/domains/address/getAddressFromValues';
import { mixpanelTrack } from '@/services/analytics';
import { CountryCode } from '@/shared/domain/country';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { sendPersonalDetails, setPersonalDetails, verifyAddressRequest } from '@/state/signUp/actions';
import {
  signUpAddressRetrieveSelector,
  signUpCountryCodeSelector,
  signUpCustomerIdSelector,
} from '@/state/signUp/selectors';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { useWhen } from '@/ui/hooks/useWhen';
import { readBirthday } from './birthday';
import { type PersonalFields, personalDetailsSchema } from './personalDetailsSchema';
import { usePrefill } from './usePrefill';
import { useStage } from './useStage';

/** The form with the applicant's details. In the US the next screen asks for the social security number as well. */
export function usePersonalDetails() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { countryCode, countryCallingCode } = useCountry();
  const callingCode = useSelector(signUpCountryCodeSelector) || countryCallingCode;
  const customerWaitId = useSelector(signUpCustomerIdSelector);
  const foundAddress = useSelector(signUpAddressRetrieveSelector);
  const registration = useRequestState(sendPersonalDetails.loadingKey);
  const isAddressChecked = useLoading(verifyAddressRequest.loadingKey);
  const form = useForm<PersonalFields>({
    resolver: zodResolver(personalDetailsSchema(countryCode)),
    defaultValues: {
      ...noAddress,
      firstName: '',
      lastName: '',
      dateOfBirth: '',
      countryIsoNumber: countryCode,
    },
    mode: 'onTouched',
  });
  usePrefill(form.setValue);
  useStage(form.formState);
  // The customer can't go back while the details are being sent: the answer starts the application for credit.
  useDisabledBackNavigation(navigation, registration.loading);

  const submit = form.handleSubmit((values) => {
    const birthday = readBirthday(values.dateOfBirth, countryCode);
    // Nobody applies twice, not even with a tap while the next screen slides in.
    if (!birthday || registration.loading || registration.success) return;
    const source = values.loqateAddress ? TrackingContext.LOQATE_ADDRESS : TrackingContext.MANUAL_ADDRESS;
    mixpanelTrack(`${source}_field_submitted`);
    const details = {
      address: getAddressFromValues(values, countryCode, foundAddress),
      countryCode: callingCode,
      customerWaitId,
      dob: format(birthday, 'yyyy-MM-dd'),
      firstName: values.firstName,
      lastName: values.lastName,
    };
    if (countryCode === CountryCode.US) {
      dispatch(setPersonalDetails(details));
      navigation.navigate(RouteNames.SOCIAL_SECURITY);
    } else {
      dispatch(sendPersonalDetails.start(details));
    }
  });

  useWhen(registration.success && isFocused, () => navigation.navigate(RouteNames.ACCOUNT_SETUP));

  return { form, submit, isLoading: registration.loading || isAddressChecked };
}
