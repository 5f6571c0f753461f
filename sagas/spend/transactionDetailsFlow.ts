import { put, select } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { TIME_LIMIT } from '@/api/timeLimit';
import { readPurchase } from '@/shared/domain/readPurchase';
import { latest } from '@/shared/store/operations';
import type { Silence } from '@/state/customer/actions';
import {
  fetchPaymentDetailsFromLoanService,
  fetchTransactionDetails,
} from '@/state/spend/purchaseDetails/actions';
import { currentTransactionIdSelector } from '@/state/spend/purchaseDetails/selectors';
import type { PurchaseId, TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';
import { asWished, attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

export function* transactionDetailsFlow() {
  yield* latest(fetchTransactionDetails, handeFetchTransactionDetails);
  yield* latest(fetchPaymentDetailsFromLoanService, handleFetchPaymentDetailsFromLoanService);
}

const handeFetchTransactionDetails = attempt(
  fetchTransactionDetails,
  function* ({ gpsTransactionId }) {
    const path = fillPath(API_URI.PURCHASES.DETAIL, { gpsTransactionId });
    const { data } = yield* bodyOf(client.get<Envelope<TransactionDetailsResponse>>(path, TIME_LIMIT));
    yield* put(fetchTransactionDetails.success({ ...data, transaction: readPurchase(data.transaction) }));
  },
  asWished,
);

/** Fetches a purchase again after a change, but only if it is still the open one. Tells whether it is. */
export function* refreshTransactionDetails(gpsTransactionId: PurchaseId, silence?: Silence) {
  const isOpen = gpsTransactionId === (yield* select(currentTransactionIdSelector));
  if (isOpen) yield* put(fetchTransactionDetails.start({ gpsTransactionId, ...silence }));
  return isOpen;
}

const handleFetchPaymentDetailsFromLoanService = attempt(
  fetchPaymentDetailsFromLoanService,
  function* ({ gpsTransactionId }) {
    const path = fillPath('/loan-api/loan/{gpsTransactionId}', { gpsTransactionId });
    const { data } = yield* bodyOf(client.get<Envelope<unknown>>(path));
    yield* put(fetchPaymentDetailsFromLoanService.success(data));
  },
);
