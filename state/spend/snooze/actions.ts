import { createAction } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import type { PurchaseId } from '../purchaseDetails/types';
import type {
  SnoozeAllowedAnswer,
  SnoozeAllowedTransactions,
  SnoozePriorConfig,
  SnoozeRequest,
} from './types';

export const fetchPriorSnoozeConfig = createApiAction<void, SnoozePriorConfig | undefined>(
  '@SPEND/FETCH_PRIOR_SNOOZE_CONFIG',
);

export const fetchTransactionSnoozeAllowed = createApiAction<{ transactionId: PurchaseId }, boolean>(
  '@SPEND/FETCH_TRANSACTION_SNOOZE_ALLOWED',
);

export const fetchSnoozeAllowedMultipleTransactions = createApiAction<
  PurchaseId[],
  SnoozeAllowedAnswer | undefined
>('@SPEND/FETCH_SNOOZE_ALLOWED_MULTIPLE_TRANSACTIONS');

export const setSnoozeAllowedTransactions = createAction<SnoozeAllowedTransactions>(
  '@SPEND/SET_SNOOZE_ALLOWED_TRANSACTIONS',
);

export const postSnoozePayment = createApiAction<SnoozeRequest, unknown>('@SPEND/POST_SNOOZE_PAYMENT');

/** Stops offering to snooze this purchase, and fetches it anew, also whether it may be snoozed. */
export const withdrawSnooze = createAction<PurchaseId>('@SPEND/WITHDRAW_SNOOZE');

export const setSnoozeUnlockedModalVisible = createAction<boolean>('@SPEND/SNOOZE_UNLOCKED_MODAL_VISIBLE');

export const setSnoozeUnlockedModalShown = createAction<boolean>('@SPEND/SET_SNOOZE_UNLOCKED_MODAL_SHOWN');
