import { useNavigation } from '@react-navigation/native';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { FarewellPage } from './FarewellPage';
import { deactivateMessages as messages } from './messages';

/** Says goodbye until the customer is signed out. There is no way back. */
export function DeactivateAccountSecondPage() {
  useDisabledBackNavigation(useNavigation());
  return <FarewellPage title={messages.success} text={messages.goodbye} />;
}
