import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import type { ApiErrorPayload } from '@/shared/store/apiAction';

interface Operation {
  error: (payload: ApiErrorPayload) => Action;
}

/**
 * A worker that carries out a back-end operation. What fails in it ends the operation in its error action:
 * nobody who runs the worker sees a failure.
 */
export function attempt<Args extends unknown[]>(
  operation: Operation,
  worker: (...args: Args) => Generator,
  toError?: (error: unknown, ...args: Args) => ApiErrorPayload,
) {
  return function* (...args: Args) {
    try {
      yield* worker(...args);
    } catch (error) {
      yield* put(operation.error(toError ? toError(error, ...args) : toApiError(error)));
    }
  };
}

/** For what the customer hasn't asked for: no toast. */
export const silently = (error: unknown) => toApiError(error, { silent: true });
