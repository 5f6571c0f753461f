import { call, race, take } from 'typed-redux-saga';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { logOutRequest } from '@/state/auth/actions';

/** How an operation ends that a sign-out has ended. */
export const SIGNED_OUT: ApiErrorPayload = { message: 'Signed out', silent: true, skipLogging: true };

/** Runs a step that restores a session. A sign-out ends it, so that it can't bring the customer back in. */
export function* untilSignOut(step: () => Generator) {
  const { signedOut } = yield* race({ done: call(step), signedOut: take(logOutRequest) });
  return signedOut !== undefined;
}
