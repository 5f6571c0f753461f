import { put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import type { Given, PayloadOf } from '@/shared/store/operations';

interface Operation {
  // biome-ignore lint/suspicious/noExplicitAny: an action creator takes whatever its payload is made of.
  start: ((...given: any[]) => { type: string; payload: unknown }) & { type: string };
  error: (payload: ApiErrorPayload) => { type: string };
}

/**
 * A worker that carries out a back-end operation with what that was started with. What fails in it ends the operation
 * in its error action: nobody who runs the worker sees a failure.
 */
export function attempt<Carried extends Operation>(
  operation: Carried,
  worker: (payload: PayloadOf<Carried>) => Generator,
  toError?: (error: unknown, payload: PayloadOf<Carried>) => ApiErrorPayload,
) {
  return function* (...given: Given<Carried>) {
    const payload = given[0] as PayloadOf<Carried>;
    try {
      yield* worker(payload);
    } catch (error) {
      yield* put(operation.error(toError ? toError(error, payload) : toApiError(error)));
    }
  };
}

/** For what the customer hasn't asked for: no toast. */
export const silently = (error: unknown) => toApiError(error, { silent: true });
