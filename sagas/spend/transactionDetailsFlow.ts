import { put, takeLatest } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { safely } from '@/shared/store/safely';
import { fetchPaymentDetailsFromLoanService, fetchTransactionDetails } from '@/state/spend/actions';
import type { TransactionDetailsResponse } from '@/state/spend/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

export function* transactionDetailsFlow() {
  yield* takeLatest(fetchTransactionDetails.start, safely(handeFetchTransactionDetails));
  yield* takeLatest(
    fetchPaymentDetailsFromLoanService.start,
    safely(handleFetchPaymentDetailsFromLoanService),
  );
}

const handeFetchTransactionDetails = attempt(
  fetchTransactionDetails,
  function* ({ payload: { gpsTransactionId } }: ReturnType<typeof fetchTransactionDetails.start>) {
    const path = fillPath('/customer-api/transactiondetail/{gpsTransactionId}', { gpsTransactionId });
    const { data } = yield* bodyOf(client.get<Envelope<TransactionDetailsResponse>>(path));
    yield* put(fetchTransactionDetails.success(data));
  },
);

const handleFetchPaymentDetailsFromLoanService = attempt(
  fetchPaymentDetailsFromLoanService,
  function* ({ payload: { gpsTransactionId } }: ReturnType<typeof fetchPaymentDetailsFromLoanService.start>) {
    const path = fillPath('/loan-api/loan/{gpsTransactionId}', { gpsTransactionId });
    const { data } = yield* bodyOf(client.get<Envelope<unknown>>(path));
    yield* put(fetchPaymentDetailsFromLoanService.success(data));
  },
);
