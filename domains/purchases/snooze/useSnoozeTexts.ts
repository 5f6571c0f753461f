import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { snoozeFeeSelector } from '@/state/spend/snooze/selectors';
import { SNOOZE_FEE_NOT_PAID } from '@/state/spend/snooze/types';
import { snoozeBodyMessages as messages } from './messages';

export type SnoozeOutcome = 'done' | 'noFunds' | 'refused' | 'unknown' | 'snoozedElsewhere';

export function readOutcome(
  isDone: boolean,
  { errorCode, serverError }: Record<string, unknown> = {},
): SnoozeOutcome {
  if (isDone) return 'done';
  if (errorCode === SNOOZE_FEE_NOT_PAID) return 'noFunds';
  return serverError ? 'unknown' : 'refused';
}

const TEXTS = {
  done: {
    title: messages.snoozeSuccessTitle,
    message: messages.snoozeWithoutFeeSuccess,
    testId: 'snooze-modal-success',
  },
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
  snoozedElsewhere: {
    title: messages.snoozeErrorTitle,
    message: messages.snoozeOncePerPurchase,
    testId: 'snooze-modal-snoozed-elsewhere',
  },
};

/** Gives a function that words how a snooze ended. Only snoozing all payments that are left costs a fee. */
export function useSnoozeTexts() {
  const { formatMessage } = useIntl();
  const fee = useSelector(snoozeFeeSelector);

  return (outcome: SnoozeOutcome, isEntireLoan: boolean, currency: string) => {
    const { message, ...texts } = TEXTS[outcome];
    const isPaid = outcome === 'done' && isEntireLoan && fee > 0;
    return {
      ...texts,
      message: isPaid
        ? formatMessage(messages.snoozeWithFeeSuccess, { amount: formatCurrency(currency, fee) })
        : formatMessage(message),
    };
  };
}
