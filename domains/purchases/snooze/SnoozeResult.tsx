import { FeedbackBox } from '@/ui/feedback/FeedbackBox';
import { Icon } from '@/ui/icons/Icon';
import { type SnoozeOutcome, useSnoozeTexts } from './useSnoozeTexts';

interface SnoozeResultProps {
  outcome: SnoozeOutcome;
  /** The outcome is about all payments that are left, not the next one alone. */
  isEntireLoan: boolean;
  currency: string;
}

export function SnoozeResult({ outcome, isEntireLoan, currency }: SnoozeResultProps) {
  const describe = useSnoozeTexts();
  const icon =
    outcome === 'done' ? (
      <Icon name="SnoozeSuccess" size={55} />
    ) : (
      <Icon name="ExclamationMarkCircle" size={55} color="amber" colorMode="light" />
    );
  return <FeedbackBox icon={icon} {...describe(outcome, isEntireLoan, currency)} />;
}
