import { delay, race, select, take } from 'typed-redux-saga';
import { getRequestSelector } from '@/shared/store/requestState';
import { fetchFeatureFlags, fetchFeatureFlagsIdentify } from '@/state/flags/actions';

interface Fetch {
  loadingKey: string;
  success: { type: string };
  error: { type: string };
}

/** The app also opens without its flags: a service that doesn't answer holds up nobody for longer. */
const TIME_LIMIT = 10_000;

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

function* waitForEnd({ loadingKey, success, error }: Fetch) {
  const request = yield* select(getRequestSelector(loadingKey));
  if (request && request.status !== 'REQUEST') return;
  yield* race([take([success.type, error.type]), delay(TIME_LIMIT)]);
}
