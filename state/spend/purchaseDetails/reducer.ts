import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { clearTransactionDetails, fetchTransactionDetails } from './actions';
import type { PurchaseDetailsState } from './types';

export const purchaseDetailsState: PurchaseDetailsState = {
  transactionDetails: null,
};

export function addPurchaseDetailsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(fetchTransactionDetails.success, payloadInto('transactionDetails'))
    .addCase(clearTransactionDetails, (state) => {
      state.transactionDetails = null;
    });
}
