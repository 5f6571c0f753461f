import { format, isValid } from 'date-fns';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import type { Transaction } from '@/shared/domain/customerRecords';
import { formatCurrency } from '@/shared/domain/money';
import { getTransactionState } from '@/shared/domain/transactionState';
import { snoozeFeeSelector } from '@/state/spend/snooze/selectors';
import { StyledText } from '@/ui/text/StyledText';
import { snoozeBodyMessages as messages } from './messages';
import { SnoozeResult } from './SnoozeResult';
import type { SnoozeOutcome } from './useSnoozeTexts';

interface SnoozeBottomSheetBodyProps {
  transaction: Transaction;
  /** The offer is about all payments that are left, not the next one alone. */
  snoozeAll: boolean;
  outcome: SnoozeOutcome | undefined;
  /** The outcome is about all payments that are left, not the next one alone. */
  isEntireLoan: boolean;
}

// The space doesn't let a line end between the day and its month.
const SNOOZE_DATE_DISPLAY_FORMAT = 'd\u00a0MMMM';

/** The word for the next payment, by how many were made before it. */
const ORDINALS = [
  messages.instalmentOrderFirst,
  messages.instalmentOrderSecond,
  messages.instalmentOrderThird,
  messages.instalmentOrderFourth,
];

/** Says what the customer is about to snooze and for which fee or, afterwards, whether it has worked. */
export function SnoozeBottomSheetBody({
  transaction,
  snoozeAll,
  outcome,
  isEntireLoan,
}: SnoozeBottomSheetBodyProps) {
  const { formatMessage } = useIntl();
  const fee = formatCurrency(transaction.currency, useSelector(snoozeFeeSelector));
  const { isLastPayment, paidInstalments, nextSnoozeDate, lastSnoozeDate } = getTransactionState(transaction);

  if (outcome) {
    return <SnoozeResult outcome={outcome} isEntireLoan={isEntireLoan} currency={transaction.currency} />;
  }

  const draw = (testID: string, text: string) => (
    <StyledText center maxFontSizeMultiplier={1.5} testID={testID}>
      {text}
    </StyledText>
  );
  if (isLastPayment || snoozeAll) {
    const date = toText(isLastPayment ? nextSnoozeDate : lastSnoozeDate);
    return (
      <>
        {isLastPayment
          ? draw('last-payment-fee', formatMessage(messages.snoozeLastPayment, { fee }))
          : draw('snooze-all-with-fee', formatMessage(messages.snoozeAllPayments, { fee }))}
        {draw('new-due-date', formatMessage(messages.newDueDate, { date }))}
      </>
    );
  }
  const ordinal = ORDINALS[paidInstalments.length];
  const next = { count: ordinal && formatMessage(ordinal), date: toText(nextSnoozeDate) };
  return (
    <>
      {draw('snooze-text', formatMessage(messages.snoozeWithoutFee, next))}
      {draw('snooze-text', formatMessage(messages.snoozeOncePerPurchase))}
    </>
  );
}

const toText = (date: Date) => (isValid(date) ? format(date, SNOOZE_DATE_DISPLAY_FORMAT) : '');
