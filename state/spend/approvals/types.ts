/** A card purchase that waits for the customer's approval. */
export interface PendingPurchaseChallenge {
  secure3DActionId: string;
  merchantName: string;
  /** A text such as "24.00". */
  transactionAmount: string;
  transactionCurrency: string;
}

export interface PurchaseDecision {
  secure3DActionId: string;
  approved: boolean;
}

export interface ApprovalsState {
  purchaseChallenges: PendingPurchaseChallenge[];
}
