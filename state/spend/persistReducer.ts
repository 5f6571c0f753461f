import { createReducer } from '@reduxjs/toolkit';
import { PurchaseUnlockChannel, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { payloadInto } from '@/state/payloadInto';
import { setPurchasesBannerDeleted } from './purchasesList/actions';
import { setCurrentRetailer } from './retailer/actions';
import { setSnoozeUnlockedModalShown } from './snooze/actions';
import type { SpendPersistState } from './types';
import {
  setActiveUnlockRewardsOn,
  setInstoreWelcomeShown,
  setShownRewardsAmount,
  setVarboExpressIntroductionShown,
} from './unlock/actions';

const initialState: SpendPersistState = {
  purchasesBannerDeleted: false,
  instoreWelcomeShown: false,
  varboExpressIntroductionShown: false,
  snoozeUnlockedModalShown: false,
  mostRecentRetailerUnlockSettings: { method: PurchaseUnlockMethod.NONE, rewardEnabled: false },
  mostRecentAnywhereUnlockSettings: {
    channel: PurchaseUnlockChannel.NONE,
    method: PurchaseUnlockMethod.NONE,
    rewardEnabled: false,
  },
  currentRetailer: null,
};

export const spendPersistReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setPurchasesBannerDeleted, payloadInto('purchasesBannerDeleted'))
    .addCase(setInstoreWelcomeShown, payloadInto('instoreWelcomeShown'))
    .addCase(setVarboExpressIntroductionShown, payloadInto('varboExpressIntroductionShown'))
    .addCase(setSnoozeUnlockedModalShown, payloadInto('snoozeUnlockedModalShown'))
    .addCase(setShownRewardsAmount, payloadInto('shownRewardsAmount'))
    .addCase(setCurrentRetailer, payloadInto('currentRetailer'))
    .addCase(setActiveUnlockRewardsOn, payloadInto('activeUnlockRewardsOn'));
});
