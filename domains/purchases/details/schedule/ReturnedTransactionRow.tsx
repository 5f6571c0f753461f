import type { PurchaseReturn } from '@/shared/domain/customerRecords';
import { formatTransactionScheduleDate } from '@/shared/domain/dates';
import { useCountry } from '@/state/app/useCountry';
import { Icon } from '@/ui/icons/Icon';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { scheduleMessages as messages } from '../messages';
import { AmountColumn, Column, PaymentColumn, TransactionRowContainer } from './scheduleBoxes';

interface ReturnedTransactionRowProps {
  returnDetail: PurchaseReturn;
  /** The currency of the purchase, for returns that don't name their own. */
  currency: string;
  testID: string;
}

/** Money that the retailer has given back, as a row of the schedule. */
export function ReturnedTransactionRow({ returnDetail, currency, testID }: ReturnedTransactionRowProps) {
  const { countryCode } = useCountry();
  return (
    <TransactionRowContainer testID={testID}>
      <PaymentColumn role="cell">
        <Icon name="Refund2" size={16} color="blue" colorMode="light" mr="s" />
        <FormattedMessage {...messages.returnText} type="Caption" color="brightBlue" />
      </PaymentColumn>
      <Column role="cell">
        <StyledText type="Caption" color="brightBlue">
          {formatTransactionScheduleDate(returnDetail.transactionDate, countryCode)}
        </StyledText>
      </Column>
      <AmountColumn role="cell">
        <FormattedCurrency
          currency={returnDetail.currency ?? currency}
          amount={-returnDetail.amount}
          type="Caption"
          color="blue"
          colorMode="light"
        />
      </AmountColumn>
    </TransactionRowContainer>
  );
}
