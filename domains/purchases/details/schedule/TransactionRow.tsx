import { useIntl } from 'react-intl';
import { getDueTodayDisplayText } from '@/shared/domain/calendarDates';
import type { CountryCode } from '@/shared/domain/country';
import type { Instalment, PurchaseReturn } from '@/shared/domain/customerRecords';
import {
  getDateToDisplayWithTimezone,
  getDisplayedAmount,
  getPaymentColorName,
  isEarlyPayment,
  paymentDueToday,
} from '@/shared/domain/instalments';
import { PaymentStatusID } from '@/shared/domain/payment';
import { useCountry } from '@/state/app/useCountry';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { PaymentProgressIcon } from '../../entry/PaymentProgressIcon';
import { scheduleMessages as messages } from '../messages';
import { ReturnedTransactionRow } from './ReturnedTransactionRow';
import { AmountColumn, Column, PaymentColumn, TransactionRowContainer } from './scheduleBoxes';

interface TransactionRowProps {
  payment: Instalment | PurchaseReturn;
  /** All instalments of the purchase. */
  schedule: Instalment[];
  isTransactionComplete: boolean;
  /** The currency of the purchase. */
  currency: string;
}

/** A row of the schedule: an instalment, or a return that came between two instalments. */
export function TransactionRow({ payment, schedule, isTransactionComplete, currency }: TransactionRowProps) {
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();
  if (!('paymentScheduleId' in payment)) {
    return (
      <ReturnedTransactionRow
        returnDetail={payment}
        currency={currency}
        testID="partial-refund-transaction"
      />
    );
  }
  if (payment.paymentStatusId === PaymentStatusID.CANCELLED) return null;

  const { scheduleNumber, missedPayment } = payment;
  const text = { type: 'Caption', color: getPaymentColorName(payment), colorMode: 'light' } as const;
  return (
    <TransactionRowContainer testID={`payment-schedule-${scheduleNumber}`}>
      <PaymentColumn role="cell">
        <Box mr="s">
          <PaymentProgressIcon payment={payment} />
        </Box>
        <StyledText {...text} style={SHRINKS} testID="transaction-row">
          {missedPayment
            ? formatMessage(messages.missed)
            : formatMessage(messages.order, { index: scheduleNumber, total: schedule.length })}
        </StyledText>
      </PaymentColumn>
      <Column role="cell">
        <StyledText {...text} testID="due-date-text">
          {describeDate(payment, isTransactionComplete, countryCode)}
        </StyledText>
      </Column>
      <AmountColumn role="cell">
        <StyledText {...text} testID="transaction-amount">
          {getDisplayedAmount(payment, currency)}
        </StyledText>
      </AmountColumn>
    </TransactionRowContainer>
  );
}

const SHRINKS = { flexShrink: 1 };

/** The day on which an instalment was paid, or has to be. */
function describeDate(payment: Instalment, isComplete: boolean, country: CountryCode) {
  const { paymentDate, paymentReceivedDate, latePayment } = payment;
  const isEarly = isEarlyPayment(payment);
  const countsAsPaid = isEarly || isComplete || latePayment;
  const date = (countsAsPaid && paymentReceivedDate) || paymentDate;
  const isDueToday = !isComplete && !isEarly && paymentDueToday(payment);
  const isPaidToday =
    paymentReceivedDate && paymentDueToday({ ...payment, paymentDate: paymentReceivedDate });
  if (isDueToday && !isPaidToday) return getDueTodayDisplayText(date);
  return getDateToDisplayWithTimezone(payment, isComplete, date, country);
}
