import type { PurchaseReturn, Transaction } from '@/shared/domain/customerRecords';
import { formatTransactionScheduleDate } from '@/shared/domain/dates';
import { paymentsAndPartialRefunds } from '@/shared/domain/instalments';
import { TransactionStatus } from '@/shared/domain/purchase';
import { useCountry } from '@/state/app/useCountry';
import type { TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';
import { useToday } from '@/ui/hooks/useToday';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { IconBlock } from '../../entry/entryBoxes';
import { scheduleMessages as messages } from '../messages';
import { ReturnedTransactionRow } from './ReturnedTransactionRow';
import { AmountColumn, Column, HeaderBar, PaymentColumn, TransactionRowContainer } from './scheduleBoxes';
import { TransactionRow } from './TransactionRow';

const { COMPLETE, REFUND, COMPLETE_PARTIAL_REFUNDED, PARTIAL_REFUNDED } = TransactionStatus;

/** The payments of a purchase, and what the retailer gave back. */
export function TransactionDetails({ paymentDetails }: { paymentDetails: TransactionDetailsResponse }) {
  const today = useToday();
  const { transaction, paidInFullWithVarboNow, paidInFullWithRewards } = paymentDetails;
  const { status, currency, paymentSchedule, returnDetails = [] } = transaction;
  const isRefunded = status === REFUND || status === COMPLETE_PARTIAL_REFUNDED;
  const isComplete = isRefunded || status === COMPLETE;
  const entries =
    status === PARTIAL_REFUNDED ? paymentsAndPartialRefunds(paymentSchedule, returnDetails) : paymentSchedule;

  const drawEntry = (payment: (typeof entries)[number], index: number) => (
    <TransactionRow
      key={index}
      payment={payment}
      schedule={paymentSchedule}
      isTransactionComplete={isComplete}
      currency={currency}
    />
  );
  const drawReturn = (returnDetail: PurchaseReturn, index: number) => (
    <ReturnedTransactionRow
      key={index}
      returnDetail={returnDetail}
      currency={currency}
      testID="full-refund-transaction"
    />
  );

  return (
    <Box key={today} role="table">
      {!paidInFullWithRewards && (
        <HeaderBar>
          <PaymentColumn role="columnheader">
            <FormattedMessage {...messages.payment} type="CaptionBold" />
          </PaymentColumn>
          <Column role="columnheader">
            <FormattedMessage {...(isComplete ? messages.date : messages.dueDate)} type="CaptionBold" />
          </Column>
          <AmountColumn role="columnheader">
            <FormattedMessage {...messages.amount} type="CaptionBold" />
          </AmountColumn>
        </HeaderBar>
      )}
      {paidInFullWithVarboNow && !paidInFullWithRewards && <PaidInOneRow {...transaction} />}
      {!paidInFullWithVarboNow && !paidInFullWithRewards && entries.map(drawEntry)}
      {isRefunded && returnDetails.map(drawReturn)}
    </Box>
  );
}

function PaidInOneRow({ transactionDate, amount, currency }: Transaction) {
  const { countryCode } = useCountry();
  return (
    <TransactionRowContainer>
      <PaymentColumn role="cell">
        <Box mr="s">
          <IconBlock>
            <Icon name="CheckMarkCircle" size={18} color="green" colorMode="light" />
          </IconBlock>
        </Box>
        <FormattedMessage {...messages.paymentInOne} type="Caption" />
      </PaymentColumn>
      <Column role="cell">
        <StyledText type="Caption" testID="due-date-text">
          {formatTransactionScheduleDate(transactionDate, countryCode)}
        </StyledText>
      </Column>
      <AmountColumn role="cell">
        <FormattedCurrency currency={currency} amount={amount} type="Caption" />
      </AmountColumn>
    </TransactionRowContainer>
  );
}
