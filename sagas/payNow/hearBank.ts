import { put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { mixpanelTrack } from '@/services/analytics';
import { ddError } from '@/services/logging';
import { Status3ds } from '@/shared/domain/payment';
import { carryOut, type PayloadOf } from '@/shared/store/operations';
import {
  postPayNow3dsVerifyDevice,
  processPayNow3ds2CompleteChallenge,
  setClearPayNowChallenge,
  setPayNow3dsChallenge,
} from '@/state/spend/payNow/actions';
import { payNowSheetSelector } from '@/state/spend/payNow/selectors';
import type {
  PaymentOrder,
  PayNow3dsOutcome,
  ThreeDsChallenge,
  ThreeDsPage,
  ThreeDsResponse,
} from '@/state/spend/payNow/types';
import { statusOf, toOutcome } from './toOutcome';
import { trackPayment } from './trackPayment';

const { CREATED, PENDING } = Status3ds;

type Ending = SagaGenerator<PayNow3dsOutcome>;

/** Follows the bank's answer to a payment. The bank may first check the device or ask the customer. */
export function* hearBank(answer: ThreeDsResponse | undefined, order: PaymentOrder): Ending {
  const status = statusOf(answer || undefined);
  if (answer && status === PENDING) return yield* takeStep(answer, order);
  if (status === CREATED) trackPayment(order, 'successful');
  else trackPayment(order, 'failed', { reason: answer ? 'uknown_3ds_status' : 'no_3ds_response_object' });
  return toOutcome(answer || undefined);
}

function* takeStep({ saleReference, threeDs }: ThreeDsResponse, order: PaymentOrder): Ending {
  const { pageType, htmlData: html, redirectUrl: url, token }: Partial<ThreeDsPage> = threeDs ?? {};
  if (pageType === 'HTML_HIDDEN' && token && saleReference) {
    trackPayment(order, 'fingerprint');
    yield* put(setPayNow3dsChallenge({ html, visible: false }));
    return yield* verifyDevice({ threeDSReference: token, saleReference }, order);
  }
  // The payment's sheet shows the bank's question. If the customer has closed the sheet, it can't be asked.
  const canAsk = (yield* select(payNowSheetSelector)) === order.subject;
  if (canAsk && pageType === 'HTML' && html) {
    trackPayment(order, 'challenge_html');
    return yield* askOnPage({ html, visible: true }, order);
  }
  if (canAsk && pageType === 'URL' && url) {
    trackPayment(order, 'challenge_url');
    return yield* askOnPage({ url, visible: true }, order);
  }
  trackPayment(order, 'failed', { reason: 'pending_unable_show_challenge' });
  return {};
}

function* verifyDevice(device: PayloadOf<typeof postPayNow3dsVerifyDevice>, order: PaymentOrder): Ending {
  const { isDone, result, error } = yield* carryOut(postPayNow3dsVerifyDevice, device);
  if (isDone) {
    trackPayment(order, 'fingerprint_successful');
    return yield* hearBank(result, order);
  }
  mixpanelTrack('pay_now_fingerprint_error', { error: error?.cause });
  ddError('Pay Now 3DS: fingerprinting request error', { message: error?.cause });
  return { ...error?.additionalData };
}

function* askOnPage(page: ThreeDsChallenge, order: PaymentOrder): Ending {
  yield* put(setPayNow3dsChallenge(page));
  const { end } = yield* race({
    end: take(processPayNow3ds2CompleteChallenge),
    closed: take(setClearPayNowChallenge),
  });
  const isPaid = end?.payload.status === CREATED;
  trackPayment(order, isPaid ? 'challenge_successful' : 'challenge_failed');
  // Customers may approve the payment before they close the page, or before it fails: the outcome is unknown then.
  const outcome = toOutcome(end?.payload);
  return isPaid ? outcome : { status: outcome.status, isUnknown: outcome.isUnknown };
}
