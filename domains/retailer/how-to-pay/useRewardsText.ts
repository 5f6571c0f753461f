import { useSelector } from 'react-redux';
import { useGetRewardsValue } from '@/domains/enable-card/useGetRewardsValue';
import { useRewardsPercentage } from '@/shared/ui/hooks/useRewardsPercentage';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { retailerSelector } from '@/state/spend/retailer/selectors';

/** What the purchase earns: "2%" or "£5". */
export function useRewardsText(isVarboAnywhere: boolean) {
  const currentStore = useSelector(storefrontCurrentStoreSelector);
  const { getRewardsValue } = useGetRewardsValue({ currentStore });
  const { nonAffiliateRewardsPercentage } = useRewardsPercentage();
  const retailer = useSelector(retailerSelector);
  if (isVarboAnywhere) return nonAffiliateRewardsPercentage;

  const { storeType, dynamicRewardsType, dynamicRewardsTypeInstore } = retailer ?? {};
  return getRewardsValue({
    storeType,
    dynamicRewards: {
      online: dynamicRewardsType && { type: dynamicRewardsType, amount: retailer?.dynamicRewardsAmount },
      instore: dynamicRewardsTypeInstore && {
        type: dynamicRewardsTypeInstore,
        amount: retailer?.dynamicRewardsAmountInstore,
      },
    },
  });
}
