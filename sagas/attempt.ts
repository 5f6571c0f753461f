import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { ddWarn } from '@/services/logging';
import { SIGNED_OUT, untilSignOut } from '@/session/untilSignOut';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import type { Given, Operation, PayloadOf } from '@/shared/store/operations';

/**
 * Makes the worker of a back-end operation. If it fails, the operation ends with its error action, and nothing is
 * thrown to the caller. A sign-out stops the worker, and ends the operation in the same way.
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
      // Any error but a failed request is most likely a bug. The customer only reads that something went wrong, so
      // developers get to see the error here.
      if (__DEV__ && process.env.NODE_ENV !== 'test' && !isAxiosError(error)) console.error(error);
      yield* put(operation.error(toError ? toError(error, payload) : toApiError(error)));
    }
  };
}

/** Writes the failure to the log as a warning, and returns it. */
export function warned(failure: ApiErrorPayload) {
  ddWarn(failure.cause ?? failure.message);
  return failure;
}

/** A failure that shows the customer no toast. */
export const silently = (error: unknown) => toApiError(error, { silent: true });

/** For operations that can be started with `silent`: their failure shows a toast only if nobody asked for silence. */
export const asWished = (error: unknown, payload?: { silent?: boolean }) =>
  payload?.silent ? silently(error) : toApiError(error);
