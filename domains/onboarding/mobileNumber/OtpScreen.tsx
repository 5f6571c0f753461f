import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useSetOnboardingParamsOnFocus } from '@/ui/headers/useSetOnboardingParamsOnFocus';
import { OtpMobileNumberForm } from './OtpMobileNumberForm';

export function OtpScreen() {
  const { mobileNumber, countryCallingCode } = useRouteParams<'OTP'>();
  useSetOnboardingParamsOnFocus(RouteNames.OTP);
  return <OtpMobileNumberForm mobileNumber={mobileNumber} countryCallingCode={countryCallingCode} />;
}
