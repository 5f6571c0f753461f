import { useSelector } from 'react-redux';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { isChoiceOfferedSelector } from '@/state/spend/products/selectors';
import { retailerPurchaseUnlockChannelSelector } from '@/state/spend/unlock/selectors';
import type { ActiveTab } from '../ActiveTab';

/** Says for each step whether the customer has answered what it asks. */
export function useIsAnswered({ enable, disable }: ActiveTab) {
  const channel = useSelector(retailerPurchaseUnlockChannelSelector);
  const isWayOffered = useSelector(isChoiceOfferedSelector);
  const isInStoreAvailable = useSelector(customerInStoreAvailableSelector);
  const wallet = useSelector(settingsCardPushActiveWalletSelector);

  const canPay = {
    [PurchaseUnlockChannel.NONE]: false,
    [PurchaseUnlockChannel.ONLINE]: true,
    [PurchaseUnlockChannel.INSTORE]: Boolean(isInStoreAvailable && wallet),
  };
  return {
    WHERE_TO_PAY: canPay[channel],
    HOW_TO_PAY: isWayOffered,
    AUTO_BILLING: enable || disable,
  };
}
