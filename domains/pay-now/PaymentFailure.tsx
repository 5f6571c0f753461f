import type { PayNow3dsOutcome } from '@/state/spend/payNow/types';
import { FeedbackBox } from '@/ui/feedback/FeedbackBox';
import { Icon } from '@/ui/icons/Icon';
import { describeFailure } from './describeFailure';

export const PaymentFailure = ({ outcome }: { outcome: PayNow3dsOutcome }) => (
  <FeedbackBox
    icon={<Icon name="ExclamationMarkCircle" size={55} color="amber" colorMode="light" />}
    {...describeFailure(outcome)}
  />
);
