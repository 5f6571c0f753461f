import { format } from 'date-fns';
import { useIntl } from 'react-intl';
import type { Transaction } from '@/shared/domain/customerRecords';
import { readDate } from '@/shared/domain/dates';
import { DAYS_IN_WEEK, getDifferenceInDays } from '@/shared/domain/instalments';
import { PaymentStatusID } from '@/shared/domain/payment';
import { TransactionStatus } from '@/shared/domain/purchase';
import { Icon } from '@/ui/icons/Icon';
import { PaymentStatusBlock, PaymentText } from './entryBoxes';
import { entryMessages as messages } from './messages';

/** When the next payment is due. Empty if a payment was missed, because that instalment's icon says so already. */
export function PaymentStatusText({ transaction }: { transaction: Transaction }) {
  const { formatMessage } = useIntl();
  const { paymentSchedule, status } = transaction;
  const next = paymentSchedule.find(({ paymentStatusId }) => paymentStatusId === PaymentStatusID.OPEN);
  if (!next || paymentSchedule.some(({ missedPayment }) => missedPayment)) return null;

  const days = getDifferenceInDays(next);
  const isSoon = days < DAYS_IN_WEEK;
  const describe = () => {
    if (days === 0) return formatMessage(messages.dueToday);
    if (!isSoon) return formatMessage(messages.nextPaymentInDays, { days });
    return formatMessage(messages.nextPaymentOnDay, { day: format(readDate(next.paymentDate), 'eeee') });
  };
  return (
    <PaymentStatusBlock testID="payment-status-text">
      {isSoon && status !== TransactionStatus.REFUND && (
        <Icon name="ClockFilledRight" size={18} style={{ marginRight: 5 }} testID="icon-clockcircle-block" />
      )}
      <PaymentText color={isSoon ? 'brightBlue' : 'darkGrey'} testID="status-text">
        {describe()}
      </PaymentText>
    </PaymentStatusBlock>
  );
}
