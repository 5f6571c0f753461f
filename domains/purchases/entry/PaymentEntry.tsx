import { memo } from 'react';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import type { Transaction } from '@/shared/domain/customerRecords';
import { formatCurrency, sumAmounts } from '@/shared/domain/money';
import { TransactionStatus } from '@/shared/domain/purchase';
import { isRefunded } from '@/shared/domain/transactionState';
import { appSafeCountrySelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';
import { snoozeAllowedTransactionsSelector } from '@/state/spend/snooze/selectors';
import { useToday } from '@/ui/hooks/useToday';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from '../messages';
import { AutoBillingState } from './AutoBillingState';
import { AmountContainer, HeaderContainer, PaymentText, Row, Separator } from './entryBoxes';
import { entryMessages } from './messages';
import { type EntryPlace, PaymentEntryContainer } from './PaymentEntryContainer';
import { PaymentProgress } from './PaymentProgress';
import { PaymentStatusText } from './PaymentStatusText';
import { SnoozeButton, SnoozeButtonRoom } from './SnoozeButton';

interface PaymentEntryProps extends EntryPlace {
  transaction: Transaction;
  /** The row is on the first page of the help, where the margins differ and no line stands below the last row. */
  helpPage?: boolean;
  /** Without it the row takes no taps. */
  onPress?: (transaction: Transaction) => void;
  /** Without it the row has no "Snooze me" button. */
  onSnooze?: (transaction: Transaction) => void;
}

/** A row of the purchase lists: one purchase, with the state of its payments. */
export const PaymentEntry = memo(function PaymentEntry({
  transaction,
  isFirstSectionItem,
  isLastSectionItem = false,
  helpPage = false,
  onPress,
  onSnooze,
}: PaymentEntryProps) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const { gpsTransactionId, displayName, amount, fee, currency } = transaction;
  const isAmerican = useSelector(appSafeCountrySelector) === CountryCode.US;
  const isSnoozeAllowed = useSelector(
    (state: RootState) => snoozeAllowedTransactionsSelector(state)[gpsTransactionId] === true,
  );
  const snooze = isSnoozeAllowed && onSnooze;
  const returned = returnedAmountOf(transaction);

  return (
    <PaymentEntryContainer
      onPress={onPress && (() => onPress(transaction))}
      isFirstSectionItem={isFirstSectionItem}
      isLastSectionItem={isLastSectionItem}
      helpPage={helpPage}
      action={snooze && <SnoozeButton onPress={() => snooze(transaction)} />}
      testID="transactions-container"
    >
      <Row>
        <HeaderContainer>
          <StyledText numberOfLines={1} testID="retailer-display-name">
            {displayName || formatMessage(messages.varboAnywhere)}
          </StyledText>
          {Boolean(fee) && (
            <FormattedMessage
              {...entryMessages.fee}
              values={{ amount: formatCurrency(currency, fee) }}
              type="Caption"
              color="darkGrey"
              testID="fee-block"
            />
          )}
          {isAmerican && <AutoBillingState transaction={transaction} />}
        </HeaderContainer>
        <AmountContainer>
          <StyledText numberOfLines={1} testID="transaction-amount">
            {formatCurrency(currency, amount)}
          </StyledText>
        </AmountContainer>
      </Row>
      <Row key={today}>
        <PaymentProgress transaction={transaction} />
        <Box flexShrink={1} alignItems="flex-end" justifyContent="flex-end" mt="s" ml="s">
          {returned > 0 && (
            <PaymentText
              testID={
                transaction.status === TransactionStatus.REFUND ? 'full-refund-block' : 'partial-refund-block'
              }
            >
              {formatMessage(entryMessages.returnOf, { amount: formatCurrency(currency, returned) })}
            </PaymentText>
          )}
          <PaymentStatusText transaction={transaction} />
          {snooze && <SnoozeButtonRoom />}
        </Box>
      </Row>
      {!(helpPage && isLastSectionItem) && <Separator />}
    </PaymentEntryContainer>
  );
});

function returnedAmountOf(transaction: Transaction): number {
  if (!isRefunded(transaction)) return 0;
  const { returnAmount, returnDetails } = transaction;
  return returnAmount || sumAmounts((returnDetails ?? []).map(({ amount }) => amount || 0));
}
