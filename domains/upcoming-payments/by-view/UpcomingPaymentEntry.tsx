import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { AmountContainer, HeaderContainer, Row, Separator } from '@/domains/purchases/entry/entryBoxes';
import { type EntryPlace, PaymentEntryContainer } from '@/domains/purchases/entry/PaymentEntryContainer';
import { messages as purchaseMessages } from '@/domains/purchases/messages';
import { formatCurrency } from '@/shared/domain/money';
import type { DueInstalment } from '@/shared/domain/purchaseLists';
import { ordinalSuffixOf } from '@/shared/domain/text';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { upcomingMessages as messages } from '../messages';

interface UpcomingPaymentEntryProps extends EntryPlace {
  instalment: DueInstalment;
  onPress: (transactionId: string) => void;
}

/** One instalment. A tap opens its purchase. */
export function UpcomingPaymentEntry({ instalment, onPress, ...place }: UpcomingPaymentEntryProps) {
  const { displayName, transactionId, scheduleAmount, scheduleNumber, missedPayment } = instalment;
  const { formatMessage } = useIntl();
  const currency = useSelector(customerCurrencySelector);
  return (
    <PaymentEntryContainer {...place} onPress={() => onPress(transactionId)} testID="transactions-container">
      <Row>
        <HeaderContainer>
          <StyledText numberOfLines={1} testID="retailer-display-name">
            {displayName || formatMessage(purchaseMessages.varboAnywhere)}
          </StyledText>
        </HeaderContainer>
        <AmountContainer>
          <StyledText numberOfLines={1}>{formatCurrency(currency, scheduleAmount)}</StyledText>
        </AmountContainer>
      </Row>
      {missedPayment ? (
        <FormattedMessage {...messages.overdueInstalments} type="Caption" color="errorRed" mt="xs" />
      ) : (
        <FormattedMessage
          {...messages.instalment}
          values={{ number: ordinalSuffixOf(scheduleNumber) }}
          type="Caption"
          color="darkGrey"
          mt="xs"
        />
      )}
      <Separator />
    </PaymentEntryContainer>
  );
}
