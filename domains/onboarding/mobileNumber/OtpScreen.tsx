import { useRouteParams } from '@/shared/navigation/routeParams';
import { OtpMobileNumberForm } from './OtpMobileNumberForm';

export function OtpScreen() {
  const { mobileNumber, countryCallingCode } = useRouteParams<'OTP'>();
  return <OtpMobileNumberForm mobileNumber={mobileNumber} countryCallingCode={countryCallingCode} />;
}
