import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { CenteredPage } from './CenteredPage';
import { LoadingBar } from './LoadingBar';
import { holdingMessages as messages } from './messages';
import { useCheckOutcome } from './useCheckOutcome';

/** The customer waits here while their document is being checked. */
export function HoldingPage() {
  const { duration } = useCheckOutcome();
  return (
    <CenteredPage>
      <FormattedMessage {...messages.title} type="Title1" center role="heading" />
      <FormattedMessage {...messages.line1} type="Subheadline" color="darkGrey" center mv="l" />
      <LoadingIndicator />
      <LoadingBar duration={duration} width="80%" mt="l" />
    </CenteredPage>
  );
}
