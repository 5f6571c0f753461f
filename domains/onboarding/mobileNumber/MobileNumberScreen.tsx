import { RouteNames } from '@/shared/navigation/routeNames';
import { useSetOnboardingParamsOnFocus } from '@/ui/headers/useSetOnboardingParamsOnFocus';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { MobileNumberForm } from './MobileNumberForm';

export function MobileNumberScreen() {
  useAppsFlyerEvent('app_verify_phone_page');
  useSetOnboardingParamsOnFocus(RouteNames.MOBILE_NUMBER);
  return <MobileNumberForm />;
}
