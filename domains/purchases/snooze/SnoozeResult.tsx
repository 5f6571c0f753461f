import { useIntl } from 'react-intl';
import { FeedbackBox } from '@/shared/ui/feedback/FeedbackBox';
import { Icon } from '@/shared/ui/icons/Icon';
import { snoozeBodyMessages as messages } from './messages';
import type { SnoozeOutcome } from './useSnoozeRequest';

const FAILURES = {
  noFunds: {
    title: messages.snoozeErrorTitle,
    message: messages.insufficientFundsError,
    testId: 'snooze-modal-error-insufficient-funds',
  },
  refused: {
    title: messages.snoozeErrorTitle,
    message: messages.snoozeError,
    testId: 'snooze-modal-error',
  },
  unknown: {
    title: messages.genericErrorTitle,
    message: messages.genericErrorText,
    testId: 'snooze-modal-error-generic',
  },
};

interface SnoozeResultProps {
  outcome: SnoozeOutcome;
  /** What was paid for it, as text. Missing when it was for free. */
  paidFee: string | undefined;
}

export function SnoozeResult({ outcome, paidFee }: SnoozeResultProps) {
  const { formatMessage } = useIntl();
  if (outcome !== 'done') {
    const icon = <Icon name="ExclamationMarkCircle" size={55} color="amber" colorMode="light" />;
    return <FeedbackBox icon={icon} {...FAILURES[outcome]} />;
  }
  return (
    <FeedbackBox
      icon={<Icon name="SnoozeSuccess" size={55} />}
      title={messages.snoozeSuccessTitle}
      message={
        paidFee
          ? formatMessage(messages.snoozeWithFeeSuccess, { amount: paidFee })
          : messages.snoozeWithoutFeeSuccess
      }
      testId="snooze-modal-success"
    />
  );
}
