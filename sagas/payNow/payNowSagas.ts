import { put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { latest, leading } from '@/shared/store/operations';
import { setAppCountry } from '@/state/app/actions';
import { completeAuthDetails } from '@/state/auth/actions';
import {
  payEarly,
  postPayNow,
  postPayNow3ds,
  postPayNow3dsVerifyDevice,
  postPayNowMulti,
  refreshFigures,
  setPayNowSheet,
  setPayNowTold,
} from '@/state/spend/payNow/actions';
import type { ThreeDsResponse } from '@/state/spend/payNow/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { handlePayEarly } from './earlyPayment';
import { handleRefreshFigures, refreshOnceClosed } from './refreshFigures';
import { toPaymentError } from './toOutcome';
import { findUnsettledPayments, keepUnsettledPayments } from './unsettledPayments';

const { PAY_NOW_V1, PAY_NOW_3DS, PAY_NOW_3DS_VERIFY_DEVICE, PAY_NOW_MULTI } = API_URI.SPEND;
const REQUESTED = 'requested_pay_now';

export function* payNowFlow() {
  yield* latest(completeAuthDetails.success, findUnsettledPayments);
  // The phone keeps unsettled payments under the customer's country, which the app may learn only after the sign-in.
  yield* latest(setAppCountry, findUnsettledPayments);
  yield* latest(setPayNowTold, keepUnsettledPayments);
  yield* latest(setPayNowSheet, refreshOnceClosed);
  yield* latest(refreshFigures, handleRefreshFigures);
  yield* leading(payEarly, handlePayEarly);
  yield* leading(postPayNow, handlePostPayNow);
  yield* leading(postPayNow3ds, handlePostPayNowV3);
  yield* leading(postPayNowMulti, handlePostPayNowMulti);
  yield* leading(postPayNow3dsVerifyDevice, handlePayNow3dsVerifyDevice);
}

const handlePostPayNow = attempt(
  postPayNow,
  function* (request) {
    mixpanelTimeEvent(REQUESTED);
    try {
      const { data } = yield* bodyOf(client.post<Envelope<unknown>>(PAY_NOW_V1, request));
      yield* put(postPayNow.success(data));
    } finally {
      mixpanelTrack(REQUESTED, { amount: request.paymentAmount });
    }
  },
  (error) => {
    const { additionalData, ...failure } = toPaymentError(error);
    const cantPayEarly = additionalData?.status === '403' && !additionalData.isUnknown;
    return { ...failure, additionalData: { ...additionalData, cantPayEarly } };
  },
);

const handlePostPayNowV3 = attempt(
  postPayNow3ds,
  function* (request) {
    yield* put(postPayNow3ds.success(yield* bodyOf(client.post<ThreeDsResponse>(PAY_NOW_3DS, request))));
  },
  toPaymentError,
);

const handlePostPayNowMulti = attempt(
  postPayNowMulti,
  function* (request) {
    yield* put(postPayNowMulti.success(yield* bodyOf(client.post<ThreeDsResponse>(PAY_NOW_MULTI, request))));
  },
  toPaymentError,
);

const handlePayNow3dsVerifyDevice = attempt(
  postPayNow3dsVerifyDevice,
  function* (device) {
    const answer = yield* bodyOf(client.post<ThreeDsResponse>(PAY_NOW_3DS_VERIFY_DEVICE, device));
    yield* put(postPayNow3dsVerifyDevice.success(answer));
  },
  toPaymentError,
);
