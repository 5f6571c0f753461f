import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { colors } from '@/shared/theme/colors';
import {
  customerCurrencySelector,
  customerRewardsTotalConvertedSelector,
  customerUnlockCurrentlyActiveSelector,
} from '@/state/customer/selectors';
import { retailerPurchaseUnlockProductSelector } from '@/state/spend/products/selectors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ExpandedContent } from '../products/ExpandedContent';
import { paymentMessages as messages } from './messages';
import { useProductContent } from './useProductContent';

interface PaymentDetailsSectionProps {
  rewardsEnabled: boolean;
  testID: string;
}

/** How the purchase will be paid, to be read once more. */
export function PaymentDetailsSection({ rewardsEnabled, testID }: PaymentDetailsSectionProps) {
  const content = useProductContent('payment-details-selected-product');
  const product = useSelector(retailerPurchaseUnlockProductSelector);
  const unlock = useSelector(customerUnlockCurrentlyActiveSelector);
  const currency = useSelector(customerCurrencySelector);
  const rewards = useSelector(customerRewardsTotalConvertedSelector);
  const isUnknownLoan = unlock && !unlock.withVarboNow && !product;
  // Without its product, a loan would be described as a single payment.
  if (isUnknownLoan) return null;

  return (
    <Box colorMode="light" mt="xxs" p="m" gap={16} testID={testID}>
      <FormattedMessage {...messages.title} type="Title3" role="heading" aria-level={2} />
      <Box testID="payment-details-top-section">
        <Box
          borderRadius={10}
          borderWidth={1}
          borderColor={colors.emeraldGreen}
          overflow="hidden"
          testID="payment-details-how-you-pay-section"
        >
          <ExpandedContent {...content} whiteBackground />
        </Box>
      </Box>
      {rewardsEnabled && (
        <Box horizontal centered justifyContent="center" gap={8} testID="payment-details-rewards-section">
          <Icon name="SterlingThinBorder" size={16} color="slate" />
          <FormattedMessage
            {...messages.rewardsApplied}
            values={{ rewardsAmountFormatted: formatCurrency(currency, rewards) }}
            type="BodyBold"
          />
        </Box>
      )}
    </Box>
  );
}
