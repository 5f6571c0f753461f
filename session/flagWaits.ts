import { delay, race, select } from 'typed-redux-saga';
import { endOf } from '@/shared/store/operations';
import { getRequestSelector } from '@/shared/store/requestState';
import { fetchFeatureFlags, fetchFeatureFlagsIdentify } from '@/state/flags/actions';

/** In milliseconds. If the flag service takes longer to answer, the app goes on without it. */
const LONGEST_WAIT_FOR_FLAGS = 5000;

/** Ends when the country's feature flags are there, or could not be fetched. */
export function* waitForLD() {
  yield* waitForEnd(fetchFeatureFlags);
}

/**
 * Ends when the flags are those of the signed-in customer, or could not be fetched. `completeSession` marks
 * `fetchFeatureFlagsIdentify` as started first, so that an earlier customer's result doesn't count.
 */
export function* waitForLDIdentify() {
  yield* waitForEnd(fetchFeatureFlagsIdentify);
}

function* waitForEnd(operation: typeof fetchFeatureFlags | typeof fetchFeatureFlagsIdentify) {
  const request = yield* select(getRequestSelector(operation.loadingKey));
  if (request && request.status !== 'REQUEST') return;
  yield* race([endOf(operation), delay(LONGEST_WAIT_FOR_FLAGS)]);
}
