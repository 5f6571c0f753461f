import { call, fork, put, type SagaGenerator } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { ddError, ddInfo, ddWarn } from '@/services/logging';
import { untilSignOut } from '@/session/untilSignOut';
import { Status3ds } from '@/shared/domain/payment';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { carryOut } from '@/shared/store/operations';
import {
  postPayNow,
  postPayNow3ds,
  postPayNowMulti,
  refreshFigures,
  setPayNow3dsChallengeResult,
  setPayNowCodeRefused,
  setPayNowLoading,
} from '@/state/spend/payNow/actions';
import {
  CODE_FIELD,
  type PaymentMeans,
  type PaymentOrder,
  type PayNow3dsOutcome,
  SEVERAL_PURCHASES,
  type ThreeDsResponse,
} from '@/state/spend/payNow/types';
import { REFUSED_FIELD, submitToVault } from '../submitToVault';
import { askWallet } from './askWallet';
import { hearBank } from './hearBank';
import { trackOnScreen, trackPayment } from './trackPayment';
import { keepUnsettledPayments } from './unsettledPayments';

const { PAY_NOW_3DS, PAY_NOW_MULTI } = API_URI.SPEND;

/** How a payment ended. Undefined if it wasn't sent and there is no outcome to show. */
type Ending = SagaGenerator<PayNow3dsOutcome | undefined>;

/** Carries out a payment, even if its sheet is closed meanwhile. Until it has ended, further payments are ignored. */
export function* handlePayEarly(order: PaymentOrder) {
  const { subject, amount, currency, request } = order;
  const customerLedgerIds =
    'customerLedgers' in request
      ? request.customerLedgers.map(({ ledgerId }) => ledgerId)
      : [request.customerLedgerId];
  yield* put(setPayNowLoading({ subject, amount, currency, customerLedgerIds }));
  yield* untilSignOut(function* () {
    yield* keepUnsettledPayments();
    const outcome = yield* pay(order);
    yield* put(outcome ? setPayNow3dsChallengeResult(outcome) : setPayNowLoading());
    yield* fork(keepUnsettledPayments);
    if (outcome) yield* put(refreshFigures(subject));
  });
}

function* pay(order: PaymentOrder): Ending {
  let outcome: PayNow3dsOutcome | undefined = { isUnknown: true };
  try {
    outcome = yield* WAYS[order.by](order);
  } catch (error) {
    ddError('Pay Now 3DS: handleProcess3dsPayNow error', { error });
  } finally {
    // A sign-out that cuts the payment off leads here too.
    if (outcome && outcome.status !== Status3ds.CREATED) {
      const { status, errorCode, isUnknown } = outcome;
      ddWarn('Pay Now: not known to be paid', { by: order.by, status, errorCode, isUnknown });
    }
  }
  return outcome;
}

const WAYS: Record<PaymentMeans, (order: PaymentOrder) => Ending> = {
  card: sendByApp,
  'card with code': sendByVault,
  wallet: payByWallet,
};

function* sendByApp(order: PaymentOrder): Ending {
  const { request } = order;
  if ('customerLedgers' in request) {
    ddInfo('Pay Now Multi: dispatching pay now saga', { payload: request });
    return yield* hearCall(yield* carryOut(postPayNowMulti, request), order);
  }
  if (request.browserInfo) return yield* hearCall(yield* carryOut(postPayNow3ds, request), order);
  const { isDone, error } = yield* carryOut(postPayNow, request);
  return isDone ? { status: Status3ds.CREATED } : { ...error?.additionalData };
}

/** Sends the payment through the vault, which adds the card's security code unless a wallet pays. */
function* sendByVault(order: PaymentOrder): Ending {
  const { subject, request, by } = order;
  const { eWalletDto, ...payload } = request;
  const isMultiple = subject === SEVERAL_PURCHASES;
  ddInfo(`Pay Now ${isMultiple ? 'Multi' : '3DS'}: submitting data via VGS`, { payload });
  const answer = yield* submitToVault({
    path: isMultiple ? PAY_NOW_MULTI : PAY_NOW_3DS,
    record: request,
    fields: eWalletDto ? [] : [CODE_FIELD],
  });
  if (answer?.status === REFUSED_FIELD) {
    yield* put(setPayNowCodeRefused());
    return undefined;
  }
  if (by === 'card with code') trackOnScreen(order, 'pay_now_submitted');
  return yield* hearBank(answer as ThreeDsResponse | undefined, order);
}

/** Asks the customer's wallet first, and then sends the payment that they have allowed there. */
function* payByWallet(order: PaymentOrder): Ending {
  const eWalletDto = yield* call(askWallet, order);
  if (eWalletDto === 'failed') return { walletError: true };
  if (eWalletDto === 'not allowed') return undefined;
  trackOnScreen(order, TrackingContext.PAY_WITH_WALLET, {
    retailer: order.retailer,
    event_type: TrackingEventType.BUTTON_TAP,
  });
  ddInfo('Pay Now: wallet payment initiated');
  return yield* sendByVault({ ...order, request: { ...order.request, eWalletDto } });
}

function* hearCall(
  { isDone, result, error }: { isDone: boolean; result?: ThreeDsResponse; error?: ApiErrorPayload },
  order: PaymentOrder,
): Ending {
  if (isDone) return yield* hearBank(result, order);
  trackPayment(order, 'error', { error: error?.cause });
  return { ...error?.additionalData };
}
