import type { Transaction } from '@/shared/domain/customerRecords';

export type PurchaseId = Transaction['gpsTransactionId'];

export interface TransactionDetailsResponse {
  transaction: Transaction;
  retailerLogo?: string;
  paidInFullWithVarboNow?: boolean;
  paidInFullWithRewards?: boolean;
}

export interface PurchaseDetailsState {
  /** The purchase that was asked for last. */
  currentTransactionId: PurchaseId | null;
  /** The details of that purchase, once they have been fetched. */
  transactionDetails: TransactionDetailsResponse | null;
}
