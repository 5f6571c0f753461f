import type { PurchaseId } from '../purchaseDetails/types';

export interface SnoozePriorConfig {
  snoozeEnabled: boolean;
  fee?: number;
  rcaSigned: boolean;
}

export interface SnoozeAllowedAnswer {
  purchases?: { purchaseId: PurchaseId; snoozeAllowed: boolean }[];
}

/** By purchase id: may the purchase be snoozed. */
export type SnoozeAllowedTransactions = Record<PurchaseId, boolean>;

export interface SnoozeState {
  snoozePriorConfig?: SnoozePriorConfig;
  /** Of the purchase whose details are open. */
  transactionSnoozeAllowed: boolean;
  snoozeAllowedTransactions: SnoozeAllowedTransactions;
  snoozeUnlockedModalVisible: boolean;
}
