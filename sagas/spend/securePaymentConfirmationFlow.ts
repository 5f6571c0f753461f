import { put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { latest, leading } from '@/shared/store/operations';
import { globalLoaderRequest } from '@/state/globalLoader';
import {
  acknowledge3DSPurchaseConfirmation,
  fetchPendingPurchaseChallenges,
} from '@/state/spend/approvals/actions';
import type { PendingPurchaseChallenge, PurchaseDecision } from '@/state/spend/approvals/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

/** Card purchases that wait for the customer's yes in the app. */
export function* securePaymentConfirmationFlow() {
  yield* leading(acknowledge3DSPurchaseConfirmation, handleAcknowledge3DSPurchaseConfirmation);
  yield* latest(fetchPendingPurchaseChallenges, handleFetchPendingPurchaseChallenges);
}

/** Nothing else can be done meanwhile, so it may not take for ever. */
const handleAcknowledge3DSPurchaseConfirmation = attempt(
  acknowledge3DSPurchaseConfirmation,
  function* (decision) {
    yield* put(globalLoaderRequest(true));
    try {
      yield* sendDecision(decision);
      yield* put(acknowledge3DSPurchaseConfirmation.success(decision));
    } finally {
      yield* put(globalLoaderRequest(false));
    }
  },
  toDecisionError,
);

function* sendDecision(decision: PurchaseDecision) {
  try {
    yield* bodyOf(client.post(API_URI.SPEND.CUSTOMER_DECISIONS, decision, TIME_LIMIT));
  } catch (error) {
    const { statusCode = 500 } = toApiError(error);
    // Without a clear answer, a purchase that no longer waits has been decided.
    if (statusCode < 500 || (yield* isWaiting(decision))) throw error;
  }
}

function* isWaiting({ secure3DActionId }: PurchaseDecision) {
  try {
    const challenges = yield* readChallenges();
    return challenges.some((challenge) => challenge.secure3DActionId === secure3DActionId);
  } catch {
    return true;
  }
}

const readChallenges = () =>
  bodyOf(client.get<PendingPurchaseChallenge[]>(API_URI.SPEND.PENDING_ACTIONS, TIME_LIMIT));

const handleFetchPendingPurchaseChallenges = attempt(
  fetchPendingPurchaseChallenges,
  function* () {
    yield* put(fetchPendingPurchaseChallenges.success(yield* readChallenges()));
  },
  toDecisionError,
);

/** The approval screen reads the message there. Without a status the log holds an error, not a warning. */
function toDecisionError(error: unknown): ApiErrorPayload {
  const { statusCode, ...failure } = toApiError(error);
  return { ...failure, additionalData: { message: failure.message } };
}
