import { useSelector } from 'react-redux';
import { MINIMUM_SPEND_AMOUNT_FOR_BNPL } from '@/shared/config/constants';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { customerCurrencySelector, customerPlanDefaultPurchaseFeeSelector } from '@/state/customer/selectors';
import { useRewardsPercentage } from '@/ui/hooks/useRewardsPercentage';

/** The fee, the minimum spend and the rewards of purchases that are paid in the default way, as texts. */
export function usePurchaseTerms() {
  const currency = useSelector(customerCurrencySelector);
  const fee = useSelector(customerPlanDefaultPurchaseFeeSelector);
  return {
    feeAmount: formatCurrencyAsWholeNumber(currency, fee),
    minimumSpend: formatCurrencyAsWholeNumber(currency, MINIMUM_SPEND_AMOUNT_FOR_BNPL),
    rewardsPercentage: useRewardsPercentage().nonAffiliateRewardsPercentage,
  };
}
