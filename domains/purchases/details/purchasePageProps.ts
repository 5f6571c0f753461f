import type { TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';

export interface PurchasePageProps {
  details: TransactionDetailsResponse;
  /** Fetches the details again, and whether the purchase may be snoozed. */
  onRefresh: () => void;
}
