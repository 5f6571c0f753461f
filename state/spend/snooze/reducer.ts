import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { contentInto, payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import {
  fetchPriorSnoozeConfig,
  fetchSnoozeAllowedMultipleTransactions,
  fetchTransactionSnoozeAllowed,
  postSnoozePayment,
  setSnoozeAllowedTransactions,
  setSnoozeUnlockedModalVisible,
  withdrawSnooze,
} from './actions';
import type { SnoozeState } from './types';

export const snoozeState: SnoozeState = {
  transactionSnoozeAllowed: false,
  snoozeAllowedTransactions: {},
  snoozeUnlockedModalVisible: false,
};

export function addSnoozeCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(fetchPriorSnoozeConfig.success, contentInto('snoozePriorConfig'))
    .addCase(fetchTransactionSnoozeAllowed.success, payloadInto('transactionSnoozeAllowed'))
    .addCase(fetchTransactionSnoozeAllowed.error, (state) => {
      state.transactionSnoozeAllowed = false;
    })
    .addCase(setSnoozeAllowedTransactions, payloadInto('snoozeAllowedTransactions'))
    .addCase(fetchSnoozeAllowedMultipleTransactions.success, (state, { payload }) => {
      if (!payload?.purchases) return;
      state.snoozeAllowedTransactions = Object.fromEntries(
        payload.purchases.map(({ purchaseId, snoozeAllowed }) => [purchaseId, snoozeAllowed]),
      );
    })
    .addCase(postSnoozePayment.start, payloadInto('snoozeRequest'))
    .addCase(withdrawSnooze, (state, { payload: purchase }) => {
      if (state.currentTransactionId === purchase) state.transactionSnoozeAllowed = false;
      if (purchase in state.snoozeAllowedTransactions) state.snoozeAllowedTransactions[purchase] = false;
    })
    .addCase(setSnoozeUnlockedModalVisible, payloadInto('snoozeUnlockedModalVisible'));
}
