/** The filters of the purchases list, by the names that the back end uses. */
export const PurchaseFilter = {
  ALL: 'ALL',
  OPEN: 'OPEN',
  REFUNDS: 'REFUNDED',
  PAY_IN_6_WEEKS: 'PAY_IN_4',
  PAY_OVER_3_MONTHS: 'PAY_IN_4_OVER_3_MONTHS',
  CLOSED: 'CLOSED',
} as const;

export type PurchaseFilter = (typeof PurchaseFilter)[keyof typeof PurchaseFilter];

export interface PurchasesListState {
  purchasesFilter: PurchaseFilter;
  /** The last requested page, from 1. */
  transactionHistoryPage: number;
  declinedTransactions: DeclinedPurchase[];
}

export interface DeclinedPurchase {
  transactionId: string;
  transactionAmount: number;
  transactionCurrency: string;
  retailerName: string;
  /** A `DeclineReason`, or a code that is newer than the app. */
  declineReason: string;
  purchaseDate: string;
}
