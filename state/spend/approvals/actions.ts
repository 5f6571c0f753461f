import { createApiAction } from '@/shared/store/apiAction';
import type { PendingPurchaseChallenge, PurchaseDecision } from './types';

export const fetchPendingPurchaseChallenges = createApiAction<void, PendingPurchaseChallenge[]>(
  '@SPEND/FETCH_PENDING_PURCHASE_CHALLENGES',
);

/** The success carries the decision that was carried out. */
export const acknowledge3DSPurchaseConfirmation = createApiAction<PurchaseDecision, PurchaseDecision>(
  '@SPEND/APPROVE_3DS_PAYMENT_CONFIRMATION',
);
