import type { PurchaseId } from '../purchaseDetails/types';

export interface SnoozePriorConfig {
  snoozeEnabled: boolean;
  fee?: number;
  rcaSigned: boolean;
}

export interface SnoozeAllowedAnswer {
  purchases?: { purchaseId: PurchaseId; snoozeAllowed: boolean }[];
}

/** Says for each purchase id whether that purchase may be snoozed. */
export type SnoozeAllowedTransactions = Record<PurchaseId, boolean>;

export interface SnoozeRequest {
  gpsTransactionId: PurchaseId;
  /** True snoozes all payments that are left, for a fee; false only the next one. */
  entireLoan: boolean;
}

/** The error code when the customer's bank didn't pay the snooze fee. Nothing was snoozed. */
export const SNOOZE_FEE_NOT_PAID = 'E1015';

export interface SnoozeState {
  snoozePriorConfig?: SnoozePriorConfig;
  /** Whether the purchase whose details are open may be snoozed. */
  transactionSnoozeAllowed: boolean;
  snoozeAllowedTransactions: SnoozeAllowedTransactions;
  /** The last snooze that the customer asked for, even if it failed. */
  snoozeRequest?: SnoozeRequest;
  snoozeUnlockedModalVisible: boolean;
}
