import { memo } from 'react';
import type { DeclineReason } from '@/shared/domain/purchase';
import type { DeclinedPurchase } from '@/state/spend/purchasesList/types';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { AmountContainer, HeaderContainer, Row, Separator } from '../entry/entryBoxes';
import { type EntryPlace, PaymentEntryContainer } from '../entry/PaymentEntryContainer';
import { declineMessages } from './declineMessages';

interface PurchaseDeclineEntryProps extends EntryPlace {
  decline: DeclinedPurchase;
}

const RED = { color: 'red', colorMode: 'light' } as const;

/** A card purchase that was declined. There are no details to open, so the row takes no taps. */
export const PurchaseDeclineEntry = memo(function PurchaseDeclineEntry({
  decline,
  ...place
}: PurchaseDeclineEntryProps) {
  const { retailerName, transactionAmount, transactionCurrency, declineReason } = decline;
  const reason = declineMessages[declineReason as DeclineReason] ?? declineMessages.MDR9998;
  return (
    <PaymentEntryContainer {...place} testID="purchase-decline-container">
      <Row mb="s">
        <HeaderContainer>
          <StyledText numberOfLines={1} testID="decline-retailer-display-name">
            {retailerName}
          </StyledText>
        </HeaderContainer>
        <AmountContainer>
          <FormattedCurrency
            amount={Math.abs(transactionAmount)}
            currency={transactionCurrency}
            type="Body"
            {...RED}
            testID="decline-amount"
          />
        </AmountContainer>
      </Row>
      <FormattedMessage {...reason} type="Caption" {...RED} testID="decline-reason-message-short" />
      <Separator />
    </PaymentEntryContainer>
  );
});
