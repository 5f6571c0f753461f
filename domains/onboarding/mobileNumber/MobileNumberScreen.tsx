import { RouteNames } from '@/shared/navigation/routeNames';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { useSetOnboardingParamsOnFocus } from '../useSetOnboardingParamsOnFocus';
import { MobileNumberForm } from './MobileNumberForm';

export function MobileNumberScreen() {
  useAppsFlyerEvent('app_verify_phone_page');
  useSetOnboardingParamsOnFocus(RouteNames.MOBILE_NUMBER);
  return <MobileNumberForm />;
}
