import { call, race, take } from 'typed-redux-saga';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { customerReplaced, logOutRequest } from '@/state/auth/actions';
import { appInitialisation } from '@/state/init';

/** The error of an operation that a sign-out has cut off. */
export const SIGNED_OUT: ApiErrorPayload = { message: 'Signed out', silent: true, skipLogging: true };

const SIGN_OUT = [logOutRequest, customerReplaced];

/**
 * Runs a step for the current customer. It is cut off when they sign out or somebody else takes their place, so that it
 * can't bring them back in. Gives true if it was cut off.
 */
export function* untilSignOut(step: () => Generator, ends: { type: string }[] = SIGN_OUT) {
  const { ended } = yield* race({ done: call(step), ended: take(ends.map(({ type }) => type)) });
  return ended !== undefined;
}

/** Like `untilSignOut`, but the step also ends when the app starts again, which decides anew who gets in. */
export const untilNextStart = (step: () => Generator) =>
  untilSignOut(step, [...SIGN_OUT, appInitialisation.start]);
