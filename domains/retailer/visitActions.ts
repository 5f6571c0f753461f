import { PurchaseUnlockChannel, PurchaseUnlockMethod, PurchaseUnlockType } from '@/shared/domain/purchase';
import { setRetailerRewards, setVarboAnywhereRewards } from '@/state/customer/actions';
import { setIsVarboAnywherePage } from '@/state/settings/actions';
import { clearPurchaseUnlockProduct } from '@/state/spend/products/actions';
import { setRefreshRetailer, setRetailer } from '@/state/spend/retailer/actions';
import {
  clearUnlockStoreData,
  setAutoBillingToggleEnabled,
  setPurchaseUnlockChannel,
  setPurchaseUnlockMethod,
  setPurchaseUnlockType,
} from '@/state/spend/unlock/actions';

const nothingChosen = [
  setRetailer(null),
  setPurchaseUnlockMethod(PurchaseUnlockMethod.NONE),
  setPurchaseUnlockChannel(PurchaseUnlockChannel.NONE),
];

/** Clears what the customer chose on the last visit. */
export const visitBegins = [
  ...nothingChosen,
  clearUnlockStoreData(),
  clearPurchaseUnlockProduct(),
  setVarboAnywhereRewards(false),
  setRetailerRewards(false),
  setAutoBillingToggleEnabled(true),
  // Other screens may have asked the app to come back to this page and to refresh it. This visit settles both.
  setIsVarboAnywherePage(false),
  setRefreshRetailer(false),
];

export const visitEnds = [...nothingChosen, setPurchaseUnlockType(PurchaseUnlockType.NONE)];
