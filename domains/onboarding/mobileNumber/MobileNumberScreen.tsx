import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { MobileNumberForm } from './MobileNumberForm';

export function MobileNumberScreen() {
  useAppsFlyerEvent('app_verify_phone_page');
  return <MobileNumberForm />;
}
