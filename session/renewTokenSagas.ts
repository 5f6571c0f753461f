import { isAxiosError } from 'axios';
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { type Envelope, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { setBearer } from '@/api/bearer';
import { client } from '@/api/clients';
import { isUndecided } from '@/api/isUndecided';
import { TIME_LIMIT } from '@/api/timeLimit';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddWarn } from '@/services/logging';
import { latest, leading, type PayloadOf } from '@/shared/store/operations';
import { getRequestSelector } from '@/shared/store/requestState';
import { safely } from '@/shared/store/safely';
import {
  completeAuthDetails,
  logOutRequest,
  renewTokenRequest,
  setAppReady,
  setRefreshToken,
  setTokenInfo,
} from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter, type RenewTokenResponse } from '@/state/auth/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import { globalLoaderRequest } from '@/state/globalLoader';
import {
  getDeviceToken,
  getRefreshToken,
  getSecureEmail,
  rewriteSession,
  saveSecureRefreshToken,
} from './secureEntries';
import { applyToken, enterApp, stayAtLock } from './sessionSteps';
import { SIGNED_OUT, untilNextStart } from './untilSignOut';

class MissingCredentials extends Error {}

export function* watchAuthRenewTokenSagas() {
  yield* leading(renewTokenRequest, handleRenewToken);
  yield* latest(setTokenInfo, handleChangeToken);
  yield* takeLatest([setRefreshToken, renewTokenRequest.success], safely(saveSecureRefreshToken));
}

/**
 * Restores the session with the tokens that the device keeps. If the back end refuses, the customer is signed out. If
 * it doesn't answer, the session stays on the device.
 */
export function* handleRenewToken() {
  try {
    const isEnded = yield* untilNextStart(renewToken);
    if (isEnded) yield* put(renewTokenRequest.error(SIGNED_OUT));
  } catch (error) {
    const isMissing = error instanceof MissingCredentials;
    // A back end that fails, is busy or doesn't answer hasn't said that the session is over.
    const status = isAxiosError(error) && error.response?.status;
    const isUnanswered = isUndecided(error) || status === 408 || status === 429;
    const additionalData = { isUnanswered };
    yield* put(
      renewTokenRequest.error(toApiError(error, { silent: true, skipLogging: isMissing, additionalData })),
    );
    yield* put(globalLoaderRequest(false));
    yield* put(setAppReady(true));
    if (!isUnanswered) yield* put(logOutRequest());
    // If only the token was to be renewed, the app goes on with the old one. Otherwise the customer stays at the lock.
    else if (!(yield* isTokenAllThatChanges())) yield* stayAtLock();
  }
}

function* renewToken() {
  const isLogged = yield* select(generateFlagSelector(BooleanFlag.LOG_TOKEN_REFRESH));
  const emailId = yield* getSecureEmail();
  const refreshToken = yield* getRefreshToken();
  const deviceToken = yield* getDeviceToken(emailId);
  if (!emailId || !refreshToken || !deviceToken) {
    const isAnyThere = Boolean(emailId || refreshToken || deviceToken);
    if (isLogged && isAnyThere) ddWarn('RenewToken: missing information');
    throw new MissingCredentials('missing information');
  }
  try {
    const body = { emailId, refreshToken, deviceToken };
    const answer = yield* call(() =>
      client.post<Envelope<RenewTokenResponse>>(API_URI.AUTH.RENEW_TOKEN, body, TIME_LIMIT),
    );
    const session = answer.data.data;
    yield* applyToken(session.accessToken, session.expiresIn);
    if (!(yield* isTokenAllThatChanges())) yield* enterApp(emailId);
    yield* put(renewTokenRequest.success(session));
    yield* rewriteSession(emailId);
  } catch (error) {
    if (isLogged) ddWarn('RenewToken: Failed to renew access token');
    throw error;
  }
}

/**
 * Whether a renewal changes nothing but the token. That is so in the open app, while it opens, and during the sign-up:
 * customers who still have to sign their agreement must not get in.
 */
function* isTokenAllThatChanges() {
  if ((yield* select(authActiveRouterSelector)) === ActiveRouter.GUEST) return true;
  const completion = yield* select(getRequestSelector(completeAuthDetails.loadingKey));
  return completion?.status === 'REQUEST' || completion?.status === 'SUCCESS';
}

/** Succeeds once all requests carry the new token. */
function* handleChangeToken({ accessToken }: PayloadOf<typeof setTokenInfo>) {
  setBearer(accessToken);
  yield* put(setTokenInfo.success());
}
