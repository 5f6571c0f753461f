import {
  type ActionCreatorWithOptionalPayload,
  createAction,
  type PayloadActionCreator,
} from '@reduxjs/toolkit';

/** What the error action of every back-end operation carries. */
export interface ApiErrorPayload {
  /** What the customer reads in a toast. If the error is silent, it may be a note for developers. */
  message: string;
  /** For the log: what failed, in the program's own words. */
  cause?: string;
  /** For the log: where it failed. */
  stack?: string;
  /** Absent when the request never got an answer, and for a 401 to a request without a token. */
  statusCode?: number;
  additionalData?: Record<string, unknown>;
  /** The customer gets no toast about the error. */
  silent?: boolean;
  /** The error isn't logged, unless it has a `statusCode`. */
  skipLogging?: boolean;
  errorCode?: string;
}

/** One back-end operation: the action that asks for it and the two that end it. */
export interface ApiAction<Start = void, Success = void> {
  loadingKey: string;
  start: PayloadActionCreator<Start>;
  success: PayloadActionCreator<Success>;
  error: ActionCreatorWithOptionalPayload<ApiErrorPayload | undefined>;
}

export function createApiAction<Start = void, Success = void>(loadingKey: string): ApiAction<Start, Success> {
  return {
    loadingKey,
    start: createAction<Start>(`${loadingKey}_API_REQUEST`),
    success: createAction<Success>(`${loadingKey}_API_SUCCESS`),
    error: createAction<ApiErrorPayload | undefined>(`${loadingKey}_API_ERROR`),
  };
}
