import { delay, race, select } from 'typed-redux-saga';
import { endOf } from '@/shared/store/operations';
import { getRequestSelector } from '@/shared/store/requestState';
import { fetchFeatureFlags, fetchFeatureFlagsIdentify } from '@/state/flags/actions';

/** The app also opens without its flags: a service that doesn't answer holds up nobody for longer. */
const LONGEST_WAIT_FOR_FLAGS = 5000;

/** Ends when the country's feature flags are there, or could not be fetched. */
export function* waitForLD() {
  yield* waitForEnd(fetchFeatureFlags);
}

/**
 * Ends when the flags are those of the signed-in customer, or could not be fetched. Session completion marks the
 * identification as requested before it begins, so one that has already ended is never waited for.
 */
export function* waitForLDIdentify() {
  yield* waitForEnd(fetchFeatureFlagsIdentify);
}

function* waitForEnd(operation: typeof fetchFeatureFlags | typeof fetchFeatureFlagsIdentify) {
  const request = yield* select(getRequestSelector(operation.loadingKey));
  if (request && request.status !== 'REQUEST') return;
  yield* race([endOf(operation), delay(LONGEST_WAIT_FOR_FLAGS)]);
}
