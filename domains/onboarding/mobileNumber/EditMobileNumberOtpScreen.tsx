import { useRouteParams } from '@/shared/navigation/routeParams';
import { OtpMobileNumberForm } from './OtpMobileNumberForm';

export function EditMobileNumberOtpScreen() {
  const { mobileNumber, countryCallingCode } = useRouteParams<'EDIT_MOBILE_NUMBER_OTP'>();
  return (
    <OtpMobileNumberForm isEditMode mobileNumber={mobileNumber} countryCallingCode={countryCallingCode} />
  );
}
