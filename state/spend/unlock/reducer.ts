import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { PurchaseUnlockChannel, PurchaseUnlockMethod, PurchaseUnlockType } from '@/shared/domain/purchase';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { contentInto, payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import {
  clearUnlockStoreData,
  postUnlockRetailer,
  postUnlockVarboAnywhere,
  setAutoBillingToggleEnabled,
  setCopyPurchaseVarboCardDetails,
  setForceCloseModals,
  setPurchaseDefaultSettingOrigin,
  setPurchaseUnlockChannel,
  setPurchaseUnlockMethod,
  setPurchaseUnlockType,
} from './actions';
import type { UnlockState } from './types';

export const unlockState: UnlockState = {
  purchaseUnlockChannel: PurchaseUnlockChannel.NONE,
  purchaseUnlockType: PurchaseUnlockType.NONE,
  purchaseUnlockMethod: PurchaseUnlockMethod.NONE,
  copyPurchaseVarboCardDetails: false,
  autoBillingToggleEnabled: false,
  forceCloseModals: false,
  purchaseDefaultSettingOrigin: null,
};

export function addUnlockCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setPurchaseUnlockChannel, payloadInto('purchaseUnlockChannel'))
    .addCase(setPurchaseUnlockType, payloadInto('purchaseUnlockType'))
    .addCase(setPurchaseUnlockMethod, payloadInto('purchaseUnlockMethod'))
    .addCase(postUnlockRetailer.start, (state, { payload }) => {
      delete state.unlockRetailPurchase;
      state.unlockRetailerId = payload.retailerId;
    })
    .addCase(postUnlockRetailer.success, contentInto('unlockRetailPurchase'))
    .addCase(postUnlockVarboAnywhere.success, contentInto('unlockVarboAnywhere'))
    .addCase(postUnlockRetailer.error, storeUnlockError)
    .addCase(postUnlockVarboAnywhere.error, storeUnlockError)
    .addCase(clearUnlockStoreData, (state) => {
      state.unlockRetailPurchase = {};
      state.unlockVarboAnywhere = {};
      delete state.unlockError;
    })
    .addCase(setCopyPurchaseVarboCardDetails, payloadInto('copyPurchaseVarboCardDetails'))
    .addCase(setAutoBillingToggleEnabled, payloadInto('autoBillingToggleEnabled'))
    .addCase(setForceCloseModals, payloadInto('forceCloseModals'))
    .addCase(setPurchaseDefaultSettingOrigin, payloadInto('purchaseDefaultSettingOrigin'));
}

function storeUnlockError(state: UnlockState, { payload }: { payload?: ApiErrorPayload }) {
  if (payload) state.unlockError = payload.errorCode;
}
