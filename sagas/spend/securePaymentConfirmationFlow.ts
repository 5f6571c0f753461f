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
import type { PendingPurchaseChallenge } from '@/state/spend/approvals/types';
import { attempt } from '../attempt';
import { bodyOf, listOf } from '../bodyOf';

/** Card purchases that the customer has to approve in the app. */
export function* securePaymentConfirmationFlow() {
  yield* leading(acknowledge3DSPurchaseConfirmation, handleAcknowledge3DSPurchaseConfirmation);
  yield* latest(fetchPendingPurchaseChallenges, handleFetchPendingPurchaseChallenges);
}

/** A loader covers the app meanwhile, hence the time limit. Without a clear answer the decision counts as failed. */
const handleAcknowledge3DSPurchaseConfirmation = attempt(
  acknowledge3DSPurchaseConfirmation,
  function* (decision) {
    yield* put(globalLoaderRequest(true));
    try {
      yield* bodyOf(client.post(API_URI.SPEND.CUSTOMER_DECISIONS, decision, TIME_LIMIT));
      yield* put(acknowledge3DSPurchaseConfirmation.success(decision));
    } finally {
      yield* put(globalLoaderRequest(false));
    }
  },
  toDecisionError,
);

const handleFetchPendingPurchaseChallenges = attempt(
  fetchPendingPurchaseChallenges,
  function* () {
    const challenges = yield* listOf(
      client.get<PendingPurchaseChallenge[]>(API_URI.SPEND.PENDING_ACTIONS, TIME_LIMIT),
    );
    yield* put(fetchPendingPurchaseChallenges.success(challenges));
  },
  toDecisionError,
);

/** Leaves out the status code, so that the log holds an error instead of a warning. */
function toDecisionError(error: unknown): ApiErrorPayload {
  const { statusCode, ...failure } = toApiError(error);
  return { ...failure, additionalData: { message: failure.message } };
}
