import type { RootState } from '@/state/rootState';
import { hasSignedAnyRcaSelector } from '../agreements/selectors';

export const snoozePriorConfigSelector = (state: RootState) => state.spend.snoozePriorConfig;

export const isSnoozeEnabledSelector = (state: RootState) => state.spend.snoozePriorConfig?.snoozeEnabled;

export const snoozeFeeSelector = (state: RootState) => state.spend.snoozePriorConfig?.fee ?? 0;

/** Also true if the customer has signed since the configuration was fetched, so that nobody has to sign twice. */
export const isSnoozeRCASignedSelector = (state: RootState) =>
  state.spend.snoozePriorConfig?.rcaSigned || hasSignedAnyRcaSelector(state);

export const snoozeAllowedTransactionsSelector = (state: RootState) => state.spend.snoozeAllowedTransactions;

export const isTransactionSnoozeAllowedSelector = (state: RootState) => state.spend.transactionSnoozeAllowed;

export const snoozeRequestSelector = (state: RootState) => state.spend.snoozeRequest;

export const snoozeUnlockedModalVisibleSelector = (state: RootState) =>
  state.spend.snoozeUnlockedModalVisible;

export const snoozeUnlockedModalShownSelector = (state: RootState) =>
  state.spendPersist.snoozeUnlockedModalShown;
