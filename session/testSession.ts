import { put, takeEvery } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { watchLoggerSagas } from '@/sagas/logger/loggerSagas';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { navigationRef } from '@/shared/navigation/navigation';
import { completeAuthDetails } from '@/state/auth/actions';
import { RegistrationCode } from '@/state/auth/types';
import { fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import type { GivenAnswer, SentRequest } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchAuthSagas } from './authSagas';

/**
 * For the session's tests, which all mock '@/platform/keyStore'. Each test starts on a device on which nobody has
 * signed in.
 */

export const EMAIL = 'Anna+1@example.com';

/** What the device's key store holds. */
export const secrets =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore').entries;

const running: ReturnType<typeof startSagas>[] = [];

beforeEach(() => {
  secrets.clear();
  clearAuthHeaders();
});

afterEach(() => {
  for (const app of running.splice(0)) app.stop();
});

/** As after a sign-in on a trusted device in GB. */
export function storeSession(more: Record<string, string> = {}) {
  const session = {
    [StorageKey.USER_EMAIL]: EMAIL,
    [StorageKey.REFRESH_TOKEN]: 'refresh-1',
    '826_anna1example.comDEVICE_TOKEN': 'device-1',
    ...more,
  };
  for (const [key, value] of Object.entries(session)) secrets.set(key, value);
}

export const SIGN_IN = 'POST /customer-api/auth0/signin';
export const RENEWAL = 'POST /customer-api/auth0/renew-accesstoken';
export const CUSTOMER = 'GET /customer-api/customer-detail';

export const newSession = {
  accessToken: 'access-1',
  refreshToken: 'refresh-1',
  expiresIn: 3600,
  registrationStageId: RegistrationCode.DASHBOARD as RegistrationCode,
  customerId: 7,
};

const usualAnswers: Record<string, GivenAnswer> = {
  [SIGN_IN]: { data: { data: newSession } },
  [RENEWAL]: { data: { data: { accessToken: 'access-2', refreshToken: 'refresh-2', expiresIn: 3600 } } },
  [CUSTOMER]: {
    data: { data: { customer: { customerId: 7, emailId: EMAIL }, formattedCustomerId: 'C7' } },
  },
  'POST /acquisition/gb/main/acquisition-api/tracking/': {},
};

/** The back end of a customer with whom all is well. */
export const answerAsUsual = ({ method, path }: SentRequest) =>
  usualAnswers[`${method} ${path}`] ?? { status: 404 };

type Given = NonNullable<Parameters<typeof startSagas>[1]>;

/** The session's sagas as the app runs them, with flags that know the customer at once. */
export function startSession({ state, answers }: Given = {}, ...more: (() => Generator)[]) {
  const app = startSagas([watchLoggerSagas, watchAuthSagas, identifyAtOnce, ...more], {
    state,
    answers: { 'other calls': answerAsUsual, ...answers },
  });
  running.push(app);
  return app;
}

function* identifyAtOnce() {
  yield* takeEvery(completeAuthDetails.success, function* () {
    yield* put(fetchFeatureFlagsIdentify.success());
  });
}

/** The routes that are opened from now on, as "Route" or with their params. */
export function watchNavigation() {
  const routes: unknown[] = [];
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ routeNames: ['TabStack'], routes: [] } as never);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    routes.push(typeof action === 'object' && action.payload);
  });
  return routes;
}
