import { createAction } from '@reduxjs/toolkit';
import type {
  PurchaseUnlockChannel,
  PurchaseUnlockMethod,
  PurchaseUnlockType,
} from '@/shared/domain/purchase';
import type { RouteName } from '@/shared/navigation/routeNames';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  AnywhereUnlockRequest,
  PurchaseUnlockResult,
  RetailerUnlockRequest,
  UnlockOrigin,
} from './types';

export const postUnlockRetailer = createApiAction<
  RetailerUnlockRequest & UnlockOrigin,
  PurchaseUnlockResult | undefined
>('@SPEND/POST_UNLOCK_RETAILER');

export const postUnlockVarboAnywhere = createApiAction<
  AnywhereUnlockRequest & UnlockOrigin,
  PurchaseUnlockResult | undefined
>('@SPEND/POST_UNLOCK_VARBO_PURCHASE');

export const clearUnlockStoreData = createAction('@SPEND/CLEAR_UNLOCK_RETAIL_DATA');

export const setPurchaseUnlockChannel = createAction<PurchaseUnlockChannel>(
  '@SPEND/SET_PURCHASE_UNLOCK_CHANNEL',
);

export const setPurchaseUnlockType = createAction<PurchaseUnlockType>('@SPEND/SET_PURCHASE_UNLOCK_TYPE');

export const setPurchaseUnlockMethod = createAction<PurchaseUnlockMethod>(
  '@SPEND/SET_PURCHASE_UNLOCK_METHOD',
);

export const setCopyPurchaseVarboCardDetails = createAction<boolean>(
  '@SPEND/COPY_PURCHASE_VARBO_CARD_DETAILS',
);

export const setAutoBillingToggleEnabled = createAction<boolean>('@SPEND/SET_AUTO_BILLING_TOGGLE_ENABLED');

export const setActiveUnlockRewardsOn = createAction<unknown>('@SPEND/SET_ACTIVE_UNLOCK_REWARDS_ON');

export const setForceCloseModals = createAction<boolean>('@SPEND/SET_FORCE_CLOSE_MODALS');

export const setPurchaseDefaultSettingOrigin = createAction<RouteName | null>(
  '@SPEND/SET_PURCHASE_DEFAULT_SETTING_ORIGIN',
);

export const setShownRewardsAmount = createAction<number>('@SPEND/SET_CURRENT_REWARDS_AMOUNT');

export const setInstoreWelcomeShown = createAction<boolean>('@SPEND/SET_INSTORE_WELCOME_SHOWN');

export const setVarboExpressIntroductionShown = createAction<boolean>(
  '@SPEND/SET_VARBO_EXPRESS_INTRODUCTION_SHOWN',
);
