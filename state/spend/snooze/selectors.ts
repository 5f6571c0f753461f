import type { RootState } from '@/state/rootState';
import { hasSignedAnyRcaSelector } from '../agreements/selectors';

export const snoozePriorConfigSelector = (state: RootState) => state.spend.snoozePriorConfig;

export const isSnoozeEnabledSelector = (state: RootState) => state.spend.snoozePriorConfig?.snoozeEnabled;

export const snoozeFeeSelector = (state: RootState) => state.spend.snoozePriorConfig?.fee ?? 0;

/** The configuration can be older than the signature, and who has signed isn't shown the agreement again. */
export const isSnoozeRCASignedSelector = (state: RootState) =>
  state.spend.snoozePriorConfig?.rcaSigned || hasSignedAnyRcaSelector(state);

export const snoozeAllowedTransactionsSelector = (state: RootState) => state.spend.snoozeAllowedTransactions;

export const isTransactionSnoozeAllowedSelector = (state: RootState) => state.spend.transactionSnoozeAllowed;

export const snoozeRequestSelector = (state: RootState) => state.spend.snoozeRequest;

export const snoozeUnlockedModalVisibleSelector = (state: RootState) =>
  state.spend.snoozeUnlockedModalVisible;

export const snoozeUnlockedModalShownSelector = (state: RootState) =>
  state.spendPersist.snoozeUnlockedModalShown;
