import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { fetchDeclines, setPurchasesFilter, setTransactionHistoryPage } from './actions';
import { PurchaseFilter, type PurchasesListState } from './types';

export const purchasesListState: PurchasesListState = {
  purchasesFilter: PurchaseFilter.ALL,
  transactionHistoryPage: 1,
  declinedTransactions: [],
};

export function addPurchasesListCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setPurchasesFilter, (state, { payload }) => {
      if (state.purchasesFilter === payload) return;
      state.purchasesFilter = payload;
      state.transactionHistoryPage = 1;
    })
    .addCase(setTransactionHistoryPage, payloadInto('transactionHistoryPage'))
    .addCase(fetchDeclines.success, payloadInto('declinedTransactions'));
}
