import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { clearTransactionDetails, fetchTransactionDetails } from './actions';
import type { PurchaseDetailsState } from './types';

export const purchaseDetailsState: PurchaseDetailsState = {
  currentTransactionId: null,
  transactionDetails: null,
};

export function addPurchaseDetailsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    // The details of the last purchase must not be shown for this one.
    .addCase(fetchTransactionDetails.start, (state, { payload }) => {
      if (state.currentTransactionId === payload.gpsTransactionId) return;
      state.currentTransactionId = payload.gpsTransactionId;
      state.transactionDetails = null;
      state.transactionSnoozeAllowed = state.snoozeAllowedTransactions[payload.gpsTransactionId] === true;
    })
    .addCase(fetchTransactionDetails.success, payloadInto('transactionDetails'))
    .addCase(clearTransactionDetails, (state) => {
      state.currentTransactionId = null;
      state.transactionDetails = null;
    });
}
