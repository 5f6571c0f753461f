import type { AxiosRequestConfig } from 'axios';
import { call } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { toApiError } from '@/api/answers';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { applyToken } from '@/session/sessionSteps';
import type { ApiErrorPayload } from '@/shared/store/apiAction';

/** In seconds. The app keeps a new customer's token for this much longer than the back end says. */
const EXTRA_LIFETIME = 2000;

export interface SignUpToken {
  accessToken: string;
  /** In seconds. */
  expiresIn?: number;
}

/** Sends a request of the sign-up. It never renews the token, since a new customer has no session to renew yet. */
export function* postStep<T>(path: string, body?: object, config: AxiosRequestConfig = TIME_LIMIT) {
  const answer = yield* call(() => client.post<Envelope<T>>(path, body, config));
  return answer.data.data;
}

export function* applySignUpToken({ accessToken, expiresIn = 0 }: SignUpToken) {
  yield* applyToken(accessToken, expiresIn + EXTRA_LIFETIME);
}

/** For an operation that ends without a result. Nothing is logged, and the customer sees no toast. */
export const endedWith = (message: string): ApiErrorPayload => ({ message, silent: true, skipLogging: true });

/** What another company answers says nothing about the session: its status must not sign the customer out. */
export const toOutsideError = (error: unknown) => toApiError(error, { statusCode: undefined });
