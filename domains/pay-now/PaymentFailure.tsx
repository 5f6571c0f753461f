import { FeedbackBox } from '@/shared/ui/feedback/FeedbackBox';
import { Icon } from '@/shared/ui/icons/Icon';
import type { PayNow3dsOutcome } from '@/state/spend/payNow/types';
import { describeFailure } from './describeFailure';

export const PaymentFailure = ({ outcome }: { outcome: PayNow3dsOutcome }) => (
  <FeedbackBox
    icon={<Icon name="ExclamationMarkCircle" size={55} color="amber" colorMode="light" />}
    {...describeFailure(outcome)}
  />
);
