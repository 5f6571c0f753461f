import { useIntl } from 'react-intl';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { formatTransactionSummaryDate } from '@/shared/domain/dates';
import { sumAmounts } from '@/shared/domain/money';
import { getTransactionProductName, getTransactionState } from '@/shared/domain/transactionState';
import { useCountry } from '@/state/app/useCountry';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';
import { HitRoom } from '@/ui/controls/HitRoom';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { AutoBillingToggle } from '../../auto-billing/AutoBillingToggle';
import { messages as purchaseMessages } from '../../messages';
import { summaryMessages as messages } from '../messages';
import { AmountRow } from './AmountRow';
import { RetailerLogo } from './RetailerLogo';
import { PressableSummaryRow, SeparatedContainer, SummaryContainer, SummaryRow } from './summaryBoxes';

interface PaymentSummaryProps {
  transactionDetails: TransactionDetailsResponse;
  /** Called when the customer taps the order number. */
  onCopyTransactionId: () => void;
  noLogoBorder?: boolean;
  hidePurchaseAmount?: boolean;
  /** Shows the total, and neither what is left to pay nor the switch for Auto Billing. */
  forceShowTotalAmount?: boolean;
}

/** Where and when the customer has bought something, and what it costs. */
export function PaymentSummary({
  transactionDetails: { transaction, retailerLogo },
  onCopyTransactionId,
  noLogoBorder = false,
  hidePurchaseAmount = false,
  forceShowTotalAmount = false,
}: PaymentSummaryProps) {
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();
  const showsPurchaseId = useLDFlag(BooleanFlag.DISPLAY_PURCHASE_ID);
  const isAmerican = countryCode === CountryCode.US;
  const { displayName, amount, currency, fee = 0, credit = 0, owingAmount = 0 } = transaction;
  const { gpsTransactionId, issuerPurchaseId } = transaction;
  const { isPaidInFullWithVarboNow } = getTransactionState(transaction);

  const orderNumber = (isAmerican && showsPurchaseId && issuerPurchaseId) || gpsTransactionId;
  const total = sumAmounts([amount, fee, -credit]);
  const isTotalShown = forceShowTotalAmount || ((fee !== 0 || credit !== 0) && total !== 0);
  const isRemainderShown = !forceShowTotalAmount && !isPaidInFullWithVarboNow && owingAmount > 0;

  return (
    <SummaryContainer>
      <RetailerLogo url={retailerLogo} noBorder={noLogoBorder} />
      <Box expanded ml="m">
        <StyledText
          type="HeadlineBold"
          role="heading"
          testID={displayName ? 'name-retailer' : 'name-anywhere'}
        >
          {displayName || formatMessage(purchaseMessages.varboAnywhere)}
        </StyledText>
        <StyledText color="darkGrey" mb="s" testID="transaction-date">
          {formatTransactionSummaryDate(transaction.transactionDate, countryCode)}
        </StyledText>
        <PressableSummaryRow onPress={onCopyTransactionId} testID="copy-transactionid-button">
          <HitRoom />
          <FormattedMessage {...messages.orderNumber} type="Caption" color="darkGrey" />
          <StyledText type="Caption" color="darkGrey" testID="payment-order-id">
            {orderNumber}
          </StyledText>
        </PressableSummaryRow>
        <SummaryRow>
          <FormattedMessage {...messages.paymentType} type="Caption" />
          <FormattedMessage
            {...messages.type}
            values={{ productName: getTransactionProductName(transaction) }}
            testID="product-type"
          />
        </SummaryRow>
        {!hidePurchaseAmount && (
          <AmountRow
            label={messages.purchaseAmount}
            amount={amount}
            currency={currency}
            testID="payment-transaction-amount"
          />
        )}
        {credit !== 0 && (
          <AmountRow
            label={messages.paidWithRewards}
            amount={-credit}
            currency={currency}
            testID="payment-paid-with-rewards"
          />
        )}
        {fee !== 0 && (
          <AmountRow label={messages.fee} amount={fee} currency={currency} testID="payment-fee" />
        )}
        {(isTotalShown || isRemainderShown) && (
          <SeparatedContainer>
            {isTotalShown && (
              <AmountRow label={messages.total} amount={total} currency={currency} testID="payment-total" />
            )}
            {isRemainderShown && (
              <AmountRow
                label={messages.remainingAmount}
                amount={owingAmount}
                currency={currency}
                isBold
                testID="payment-remaining-amount"
              />
            )}
          </SeparatedContainer>
        )}
        {isAmerican && !forceShowTotalAmount && !isPaidInFullWithVarboNow && (
          <SeparatedContainer>
            <AutoBillingToggle transaction={transaction} />
          </SeparatedContainer>
        )}
      </Box>
    </SummaryContainer>
  );
}
