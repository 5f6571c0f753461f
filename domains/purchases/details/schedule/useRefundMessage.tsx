import type { Transaction } from '@/shared/domain/customerRecords';
import { TOTAL_INSTALMENTS_AMOUNT } from '@/shared/domain/instalments';
import { formatCurrency, sumAmounts } from '@/shared/domain/money';
import { PaymentStatusID } from '@/shared/domain/payment';
import { TransactionStatus } from '@/shared/domain/purchase';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { refundMessages as messages } from '../messages';

type RefundedPurchase = Pick<
  Transaction,
  'status' | 'currency' | 'amount' | 'returnAmount' | 'refundToBankAmount' | 'paymentSchedule'
> & { paidInFullWithVarboNow?: boolean };

/** Says where the money of a refund has gone. Null for a purchase without a refund. */
export function useRefundMessage(purchase: RefundedPurchase) {
  const refund = describeRefund(purchase);
  if (!refund) return null;
  const bold = (amount: number) => (
    <StyledText type="CaptionBold">{formatCurrency(purchase.currency, amount)}</StyledText>
  );
  return (
    <FormattedMessage
      {...refund.message}
      values={{ amount: bold(refund.amount), paid: bold(refund.paid) }}
      type="Caption"
      testID="refund-info-text"
    />
  );
}

function describeRefund(purchase: RefundedPurchase) {
  const { status, amount, returnAmount = 0, refundToBankAmount = 0 } = purchase;
  // What the customer had paid before the return.
  const paid = sumAmounts([amount, -returnAmount, refundToBankAmount]);
  const { REFUND, PARTIAL_REFUNDED, COMPLETE_PARTIAL_REFUNDED } = TransactionStatus;

  if (status === REFUND) {
    // Only the part that the customer had paid already goes back to the bank.
    return { message: messages.weHaveRefundedAmount, amount: refundToBankAmount || returnAmount, paid };
  }
  if (status !== PARTIAL_REFUNDED && status !== COMPLETE_PARTIAL_REFUNDED) return null;
  if (status === PARTIAL_REFUNDED || refundToBankAmount === 0) {
    return { message: messages.weHaveRefundedPartAmount, amount: returnAmount, paid };
  }
  const message = wasPaidInFull(purchase)
    ? messages.weHaveRefundedCompletedAmountTotalPaid
    : messages.weHaveRefundedCompletedAmount;
  return { message, amount: refundToBankAmount, paid };
}

function wasPaidInFull({ paidInFullWithVarboNow, paymentSchedule }: RefundedPurchase) {
  const { PAID, REFUND } = PaymentStatusID;
  const received = paymentSchedule.filter(
    ({ paymentStatusId, paymentReceivedDate }) =>
      (paymentStatusId === PAID || paymentStatusId === REFUND) && paymentReceivedDate,
  );
  return paidInFullWithVarboNow || received.length === TOTAL_INSTALMENTS_AMOUNT;
}
