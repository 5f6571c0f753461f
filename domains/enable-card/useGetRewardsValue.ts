import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { formatCurrencyAsWholeNumber, sumAmounts } from '@/shared/domain/money';
import { RewardsType } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import {
  customerCurrencySelector,
  customerRewardsPercentageEarnRateSelector,
  instoreAffiliateRewardsEarnRate,
  onlineAffiliateRewardsEarnRate,
} from '@/state/customer/selectors';
import type { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { calculateStoreType } from '@/state/spend/retailer/selectors';

type Offer = Pick<Retailer, 'dynamicRewards' | 'storeType'>;

/** Brings the offers of a separately fetched shop into the form that they have in lists of shops. */
export const offerOf = ({ storeType, ...retailer }: Retailer): Offer => ({
  storeType,
  dynamicRewards: {
    online: retailer.dynamicRewardsType && {
      type: retailer.dynamicRewardsType,
      amount: retailer.dynamicRewardsAmount,
    },
    instore: retailer.dynamicRewardsTypeInstore && {
      type: retailer.dynamicRewardsTypeInstore,
      amount: retailer.dynamicRewardsAmountInstore,
    },
  },
});

/** What a purchase earns at a shop, as a short text: "5%" or "£5". */
export function useGetRewardsValue({ currentStore }: { currentStore: StoresEnum }) {
  const currency = useSelector(customerCurrencySelector);
  const isLowered = useLDFlag(BooleanFlag.REWARDS_TEST);
  const ownRate = useSelector(customerRewardsPercentageEarnRateSelector);
  const online = useSelector(onlineAffiliateRewardsEarnRate);
  const instore = useSelector(instoreAffiliateRewardsEarnRate);
  const rates: Record<StoresEnum, number> = isLowered
    ? { online, instore }
    : { online: ownRate, instore: ownRate };

  const getRewardsValue = ({ dynamicRewards, storeType }: Offer): string => {
    const store = calculateStoreType(storeType, currentStore);
    const { type, amount = 0 } = dynamicRewards?.[store] ?? {};
    if (type === RewardsType.AMOUNT) return formatCurrencyAsWholeNumber(currency, amount);
    return `${sumAmounts([rates[store], type === RewardsType.PERCENT ? amount : 0])}%`;
  };
  return { getRewardsValue };
}
