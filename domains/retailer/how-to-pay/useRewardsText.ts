import { useSelector } from 'react-redux';
import { offerOf, useGetRewardsValue } from '@/domains/enable-card/useGetRewardsValue';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { retailerSelector } from '@/state/spend/retailer/selectors';
import { useRewardsPercentage } from '@/ui/hooks/useRewardsPercentage';

/** What the purchase earns: "2%" or "£5". */
export function useRewardsText(isVarboAnywhere: boolean) {
  const currentStore = useSelector(storefrontCurrentStoreSelector);
  const { getRewardsValue } = useGetRewardsValue({ currentStore });
  const { nonAffiliateRewardsPercentage } = useRewardsPercentage();
  const retailer = useSelector(retailerSelector);
  return isVarboAnywhere ? nonAffiliateRewardsPercentage : getRewardsValue(retailer ? offerOf(retailer) : {});
}
