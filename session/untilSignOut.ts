import { call, race, take } from 'typed-redux-saga';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { customerReplaced, logOutRequest } from '@/state/auth/actions';

/** How an operation ends that a sign-out has ended. */
export const SIGNED_OUT: ApiErrorPayload = { message: 'Signed out', silent: true, skipLogging: true };

/**
 * Runs a step for the customer who is there. It ends when they sign out or somebody else takes their place, so that it
 * can't bring them back in.
 */
export function* untilSignOut(step: () => Generator) {
  const { signedOut } = yield* race({
    done: call(step),
    signedOut: take([logOutRequest, customerReplaced]),
  });
  return signedOut !== undefined;
}
