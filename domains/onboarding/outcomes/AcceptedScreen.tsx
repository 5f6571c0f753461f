import { useStopGlobalLoader } from '@/state/useStopGlobalLoader';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { acceptedMessages } from './messages';
import { OutcomePage } from './OutcomePage';

/** Tells the applicant that their details are still being verified. */
export function AcceptedScreen() {
  useAppsFlyerEvent('app_accepted_page');
  useStopGlobalLoader();
  return <OutcomePage messages={acceptedMessages} iconTestID="accepted-screen-icon" />;
}
