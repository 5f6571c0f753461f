import { isAxiosError } from 'axios';
import { put, select } from 'typed-redux-saga';
import { causeOf, type Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { AgreementType } from '@/shared/domain/purchase';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { every, latest, leading } from '@/shared/store/operations';
import { fetchCustomerPlan, fetchTransactionHistory } from '@/state/customer/actions';
import { transactionHistoryRequestSelector } from '@/state/customer/purchaseSelectors';
import { generateFlagSelector } from '@/state/flags/selectors';
import { currentTransactionIdSelector } from '@/state/spend/purchaseDetails/selectors';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { purchasesFilterSelector } from '@/state/spend/purchasesList/selectors';
import {
  fetchPriorSnoozeConfig,
  fetchSnoozeAllowedMultipleTransactions,
  fetchTransactionSnoozeAllowed,
  postSnoozePayment,
  withdrawSnooze,
} from '@/state/spend/snooze/actions';
import {
  SNOOZE_FEE_NOT_PAID,
  type SnoozeAllowedAnswer,
  type SnoozePriorConfig,
} from '@/state/spend/snooze/types';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refreshTransactionDetails } from './transactionDetailsFlow';

const SNOOZE_EVENT = 'requested_snooze';

/** Why a snooze was refused. It stands at the top level of the answer, not in `error` as in most others. */
interface SnoozeRefusal {
  code?: string;
  description?: string;
}

export function* snoozeFlow() {
  yield* latest(fetchSnoozeAllowedMultipleTransactions, handleGetSnoozeAllowedMulti);
  yield* latest(fetchPriorSnoozeConfig, handleFetchPriorSnoozeConfig);
  yield* latest(fetchTransactionSnoozeAllowed, handleFetchTransactionSnoozeAllowed);
  yield* leading(postSnoozePayment, handlePostSnoozePayment);
  yield* every(withdrawSnooze, refreshPurchase);
}

const handleGetSnoozeAllowedMulti = attempt(
  fetchSnoozeAllowedMultipleTransactions,
  function* (purchases) {
    const answer = yield* bodyOf(client.post<SnoozeAllowedAnswer>(API_URI.SNOOZE.ALLOWED, { purchases }));
    yield* put(fetchSnoozeAllowedMultipleTransactions.success(answer));
  },
  silently,
);

const handleFetchPriorSnoozeConfig = attempt(
  fetchPriorSnoozeConfig,
  function* () {
    const config = yield* bodyOf(client.get<SnoozePriorConfig>(API_URI.SNOOZE.PRIOR_CONFIG));
    yield* put(fetchPriorSnoozeConfig.success(config));
  },
  silently,
);

const handleFetchTransactionSnoozeAllowed = attempt(
  fetchTransactionSnoozeAllowed,
  function* ({ transactionId }) {
    const isOffered = yield* select(generateFlagSelector(BooleanFlag.SNOOZE_ENABLED));
    const path = fillPath(API_URI.SNOOZE.ALLOWED_FOR_PURCHASE, { transactionId });
    const isAllowed = isOffered ? yield* bodyOf(client.get<boolean>(path)) : false;
    // The customer may have gone on to another purchase, which this answer says nothing about.
    const isOpen = transactionId === (yield* select(currentTransactionIdSelector));
    yield* put(fetchTransactionSnoozeAllowed.success(isAllowed && isOpen));
  },
  silently,
);

/** Postpones one payment or, for a fee, all that are left. */
const handlePostSnoozePayment = attempt(
  postSnoozePayment,
  function* (payload) {
    const { gpsTransactionId, entireLoan } = payload;
    const isUnlocked = yield* select(generateFlagSelector(BooleanFlag.SNOOZE_UNLOCKED_ENABLED));
    mixpanelTimeEvent(SNOOZE_EVENT);
    try {
      const { data } = yield* bodyOf(
        isUnlocked ? snooze(gpsTransactionId, entireLoan) : snoozeWithoutRca(gpsTransactionId, entireLoan),
      );
      yield* put(postSnoozePayment.success(data));
      yield* put(withdrawSnooze(gpsTransactionId));
      yield* put(fetchCustomerPlan.start({ silent: true }));
      yield* put(fetchPriorSnoozeConfig.start());
    } catch (error) {
      // The snooze may have worked without an answer, or the purchase was snoozed on another device before. The
      // customer must not be invited to pay for it twice.
      if (readRefusal(error)?.code !== SNOOZE_FEE_NOT_PAID) yield* put(withdrawSnooze(gpsTransactionId));
      throw error;
    } finally {
      mixpanelTrack(SNOOZE_EVENT, { snoozeAll: entireLoan });
    }
  },
  toSnoozeError,
);

/** Fetches what the page of a purchase and the lists show of it, and whether it may be snoozed. */
function* refreshPurchase(gpsTransactionId: PurchaseId) {
  const isOpen = yield* refreshTransactionDetails(gpsTransactionId, { silent: true });
  if (isOpen) yield* put(fetchTransactionSnoozeAllowed.start({ transactionId: gpsTransactionId }));
  const filter = yield* select(purchasesFilterSelector);
  yield* put(fetchTransactionHistory.start({ page: 1, filter, keepsPages: true, silent: true }));
  // Other pages have a list of their own. If that is being fetched, the answer may still bring the old dates.
  const isRunning = (yield* select(transactionHistoryRequestSelector)) === 'loading';
  if (isRunning) yield* put(fetchTransactionHistory.start({ page: 1, silent: true }));
}

const readRefusal = (error: unknown) =>
  isAxiosError<SnoozeRefusal>(error) ? error.response?.data : undefined;

const snooze = (issuerTransactionReference: string, entireLoan: boolean) =>
  client.post<Envelope<unknown>>(API_URI.SNOOZE.SNOOZE_ALL, {
    entireLoan,
    issuerTransactionReference,
    rcaAgreementType: AgreementType.UK_RCA_INSTORE_FEES,
  });

const snoozeWithoutRca = (transactionId: string, entireLoan: boolean) =>
  client.post<Envelope<unknown>>(fillPath(API_URI.SNOOZE.SNOOZE_PURCHASE, { transactionId }), { entireLoan });

/** The snooze sheet tells the customer about each refusal, so there is no toast. */
function toSnoozeError(error: unknown): ApiErrorPayload {
  const { code: errorCode, description: message = '' } = readRefusal(error) ?? {};
  const isNotFound = isAxiosError(error) && error.response?.status === 404;
  return {
    // For the log, if the back end gives no reason.
    ...(!message && causeOf(error)),
    message,
    silent: true,
    additionalData: { errorCode, serverError: isNotFound || isUndecided(error) },
  };
}
