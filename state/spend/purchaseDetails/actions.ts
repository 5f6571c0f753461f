import { createAction } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import type { AgreementSignature } from '../agreements/types';
import type { PurchaseId, TransactionDetailsResponse } from './types';

/**
 * Fetches one purchase. With `silent`, a failure shows no toast. The summary of all purchases is fetched with
 * `fetchTransactionDetail`.
 */
export const fetchTransactionDetails = createApiAction<
  { gpsTransactionId: PurchaseId; silent?: true },
  TransactionDetailsResponse
>('@SPEND/FETCH_TRANSACTION_DETAILS');

export const clearTransactionDetails = createAction('@SPEND/CLEAR_TRANSACTION_DETAILS');

export const fetchPaymentDetailsFromLoanService = createApiAction<{ gpsTransactionId: PurchaseId }, unknown>(
  '@SPEND/FETCH_TRANSACTION_DETAILS_LOAN_SERVICE',
);

export const toggleAutoBilling = createApiAction<{
  gpsTransactionId: PurchaseId;
  /** True switches auto billing off. */
  skipAutoDeduct: boolean;
  signature: AgreementSignature | null;
}>('@SPEND/TOGGLE_AUTO_BILLING');
