import { BooleanFlag } from '@/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import {
  PurchaseType,
  PurchaseUnlockChannel,
  PurchaseUnlockMethod,
  PurchaseUnlockType,
} from '@/shared/domain/purchase';
import {
  customerRetailerRewardsSelector,
  customerSpendSelector,
  customerVarboAnywhereRewardsActiveSelector,
} from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import type { RootState } from '@/state/rootState';
import { settingSelector } from '@/state/settings/settingSelector';
import {
  currentRetailerSelector,
  currentStoreTypeForNewEcjSelector,
  currentStoreTypeSelector,
} from '../retailer/selectors';

export const currentPurchaseUnlockChannelSelector = (state: RootState) => state.spend.purchaseUnlockChannel;

export const retailerPurchaseUnlockChannelSelector = currentPurchaseUnlockChannelSelector;

/** Whether the purchase is made in a store, not online. */
export const isChannelInStoreSelector = (state: RootState) =>
  state.spend.purchaseUnlockChannel === PurchaseUnlockChannel.INSTORE;

export const retailerPurchaseUnlockTypeSelector = (state: RootState) => state.spend.purchaseUnlockType;

export const retailerPurchaseUnlockMethodSelector = (state: RootState) => state.spend.purchaseUnlockMethod;

export const retailerVarboNowSelector = (state: RootState) =>
  state.spend.purchaseUnlockMethod === PurchaseUnlockMethod.NOW;

/** The result of the last unlock, if it was for the current shop: another shop's page must not open. */
export const retailerUnlockRetailPurchaseSelector = (state: RootState) =>
  state.spend.unlockRetailerId === currentRetailerSelector(state)?.id
    ? state.spend.unlockRetailPurchase
    : undefined;

export const retailerUnlockErrorSelector = (state: RootState) => state.spend.unlockError;

export const copyPurchaseVarboCardSelector = (state: RootState) => state.spend.copyPurchaseVarboCardDetails;

export const selectAutoBillingToggleEnabled = (state: RootState) => state.spend.autoBillingToggleEnabled;

/** Whether the spend record has an unlock. Its `currentlyActive` doesn't matter here. */
export const unlockActiveSelector = (state: RootState) => Boolean(customerSpendSelector(state)?.unlock);

const isAnywhereSelector = (state: RootState) =>
  state.spend.purchaseUnlockType === PurchaseUnlockType.ANYWHERE;

export const rewardEnabledSelector = (state: RootState) =>
  isAnywhereSelector(state)
    ? customerVarboAnywhereRewardsActiveSelector(state)
    : customerRetailerRewardsSelector(state);

/** The customer's default way to pay, online or in store. `NONE` if it isn't known, or if Varbo Express is off. */
export function preSelectedPurchaseMethod(state: RootState): PurchaseUnlockMethod {
  if (!generateFlagSelector(BooleanFlag.VARBO_EXPRESS_ENABLED)(state)) return PurchaseUnlockMethod.NONE;
  const settingName =
    currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE
      ? UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT
      : UserSettingType.ONLINE_PURCHASE_TYPE_DEFAULT;
  const setting = settingSelector(settingName)(state);
  if (setting === undefined) return PurchaseUnlockMethod.NONE;
  return setting?.value === PurchaseType.VARBO_NOW ? PurchaseUnlockMethod.NOW : PurchaseUnlockMethod.BNPL;
}

const isInStoreWith = (storeSelector: (state: RootState) => StoresEnum) => (state: RootState) =>
  isAnywhereSelector(state)
    ? currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE
    : storeSelector(state) === StoresEnum.INSTORE;

export const inStoreSelector = isInStoreWith(currentStoreTypeSelector);

export const inStoreNewEcjSelector = isInStoreWith(currentStoreTypeForNewEcjSelector);

export const forceCloseModalsSelector = (state: RootState) => state.spend.forceCloseModals;

export const purchaseDefaultSettingOriginSelector = (state: RootState) =>
  state.spend.purchaseDefaultSettingOrigin;

export const instoreWelcomeShownSelector = (state: RootState) => state.spendPersist.instoreWelcomeShown;

export const shownRewardsAmountSelector = (state: RootState) => state.spendPersist.shownRewardsAmount;

export const activeUnlockRewardsOnSelector = (state: RootState) => state.spendPersist.activeUnlockRewardsOn;

export const mostRecentRetailerUnlockSelector = (state: RootState) =>
  state.spendPersist.mostRecentRetailerUnlockSettings;

export const mostRecentAnywhereUnlockSelector = (state: RootState) =>
  state.spendPersist.mostRecentAnywhereUnlockSettings;
