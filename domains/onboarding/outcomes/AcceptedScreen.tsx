import { useStopGlobalLoader } from '@/state/useStopGlobalLoader';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { acceptedMessages } from './messages';
import { OutcomePage } from './OutcomePage';

/** Somebody is looking at the application. */
export function AcceptedScreen() {
  useAppsFlyerEvent('app_accepted_page');
  useStopGlobalLoader();
  return <OutcomePage messages={acceptedMessages} iconTestID="accepted-screen-icon" />;
}
