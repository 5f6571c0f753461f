import { useSelector } from 'react-redux';
import { MINIMUM_SPEND_AMOUNT_FOR_BNPL } from '@/app/config/constants';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { useRewardsPercentage } from '@/shared/ui/hooks/useRewardsPercentage';
import { customerCurrencySelector, customerPlanDefaultPurchaseFeeSelector } from '@/state/customer/selectors';

/** What purchases cost and earn that follow a default, as texts. */
export function usePurchaseTerms() {
  const currency = useSelector(customerCurrencySelector);
  const fee = useSelector(customerPlanDefaultPurchaseFeeSelector);
  return {
    feeAmount: formatCurrencyAsWholeNumber(currency, fee),
    minimumSpend: formatCurrencyAsWholeNumber(currency, MINIMUM_SPEND_AMOUNT_FOR_BNPL),
    rewardsPercentage: useRewardsPercentage().nonAffiliateRewardsPercentage,
  };
}
