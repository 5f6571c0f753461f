import type { TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';

export interface PurchasePageProps {
  details: TransactionDetailsResponse;
  /** Fetches the details again. */
  onRefresh: () => void;
}
