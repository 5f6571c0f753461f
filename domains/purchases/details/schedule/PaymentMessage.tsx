import type { ReactNode } from 'react';
import { formatCurrency } from '@/shared/domain/money';
import { getTransactionState } from '@/shared/domain/transactionState';
import type { TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { paymentMessages as messages } from '../messages';
import { TransactionMessageContainer, TransactionMessageType } from './TransactionMessageContainer';
import { useRefundMessage } from './useRefundMessage';

/** What customers have to know about a purchase: a refund, a missed payment, or that it was paid at once. */
export function PaymentMessage({ transactionDetails }: { transactionDetails: TransactionDetailsResponse }) {
  const { transaction, paidInFullWithVarboNow, paidInFullWithRewards } = transactionDetails;
  const { transactionRefunded, hasMissedPayment, overdueAmount } = getTransactionState(transaction);
  const refundMessage = useRefundMessage({ ...transaction, paidInFullWithVarboNow });

  const draw = (message: ReactNode, type?: TransactionMessageType) => (
    <TransactionMessageContainer type={type} mt="s" mb="l">
      {message}
    </TransactionMessageContainer>
  );
  const overdue = (
    <StyledText type="CaptionBold">{formatCurrency(transaction.currency, overdueAmount)}</StyledText>
  );
  return (
    <Box mh="m">
      {refundMessage && draw(refundMessage, TransactionMessageType.REFUND)}
      {hasMissedPayment &&
        draw(
          <FormattedMessage
            {...messages.transactionOverdue}
            values={{ amount: overdue }}
            type="Caption"
            testID="purchase-overdue-message"
          />,
          TransactionMessageType.OVERDUE,
        )}
      {paidInFullWithVarboNow &&
        !paidInFullWithRewards &&
        !transactionRefunded &&
        draw(
          <FormattedMessage
            {...messages.purchaseCoveredByVarbo}
            type="Caption"
            testID="purchase-covered-by-varbo"
          />,
        )}
      {paidInFullWithRewards &&
        draw(
          <FormattedMessage
            {...messages.purchaseCoveredByRewards}
            type="Caption"
            testID="purchase-covered-by-rewards"
          />,
        )}
    </Box>
  );
}
