import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { ddWarn } from '@/services/logging';
import { SIGNED_OUT, untilSignOut } from '@/session/untilSignOut';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import type { Given, Operation, PayloadOf } from '@/shared/store/operations';

/**
 * A worker that carries out a back-end operation with what that was started with. What fails in it ends the operation
 * in its error action: nobody who runs the worker sees a failure. So does a sign-out, which the worker doesn't outlive.
 */
export function attempt<Carried extends Operation>(
  operation: Carried,
  worker: (payload: PayloadOf<Carried>) => Generator,
  toError?: (error: unknown, payload: PayloadOf<Carried>) => ApiErrorPayload,
) {
  return function* (...given: Given<Carried>) {
    const payload = given[0] as PayloadOf<Carried>;
    try {
      const isSignedOut = yield* untilSignOut(() => worker(payload));
      if (isSignedOut) yield* put(operation.error(SIGNED_OUT));
    } catch (error) {
      // A mistake in the code: all that the app shows is that something went wrong.
      if (__DEV__ && process.env.NODE_ENV !== 'test' && !isAxiosError(error)) console.error(error);
      yield* put(operation.error(toError ? toError(error, payload) : toApiError(error)));
    }
  };
}

/** The failure, of which the log warns. */
export function warned(failure: ApiErrorPayload) {
  ddWarn(failure.message);
  return failure;
}

/** For what the customer hasn't asked for: no toast. */
export const silently = (error: unknown) => toApiError(error, { silent: true });
