import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { customerCurrencySelector, customerPlanDefaultPurchaseFeeSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector } from '@/state/spend/products/selectors';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { DisplayTag } from '@/ui/feedback/DisplayTag';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { tabMessages as messages } from './messages';

/**
 * The fee for a way to pay. Below a fee that is lower than usual, the customer's usual fee is struck through. Without a
 * product the fee isn't known, and nothing is said of it.
 */
export function FeeInfo({ product }: { product?: PurchaseProduct | null }) {
  const { formatMessage } = useIntl();
  const currency = useSelector(customerCurrencySelector);
  const fee = useSelector((state: RootState) => productTransactionFeeSelector(state, product));
  const usualFee = useSelector(customerPlanDefaultPurchaseFeeSelector) ?? 0;

  if (!product) return null;
  if (!fee) return <DisplayTag text={formatMessage(messages.noFees)} color="feeTag" testID="no-fees-tag" />;
  return (
    <Box alignItems="flex-end" testID="fees-row">
      <Box horizontal centered gap={2}>
        <Icon name="CreditCardFilled" width={8} height={6} color="feeTag" testID="credit-card-icon" />
        <FormattedMessage
          {...messages.fee}
          values={{ fee: formatCurrency(currency, fee) }}
          type="CaptionSmall"
          testID="transaction-fee"
        />
      </Box>
      {fee < usualFee && (
        <FormattedMessage
          {...messages.fee}
          values={{ fee: formatCurrency(currency, usualFee) }}
          type="CaptionSmall"
          color="darkGrey"
          textDecorationLine="line-through"
          // A screen reader wouldn't say that this fee is struck through.
          aria-hidden
          testID="default-fee"
        />
      )}
    </Box>
  );
}
