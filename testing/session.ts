import { put, takeEvery } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { watchLoggerSagas } from '@/sagas/logger/loggerSagas';
import { watchAuthSagas } from '@/session/authSagas';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { RegistrationCode } from '@/shared/domain/registrationCode';
import { navigationRef } from '@/shared/navigation/navigation';
import { completeAuthDetails } from '@/state/auth/actions';
import { fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import type { GivenAnswer, SentRequest } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';

/**
 * Helpers for the tests of the session, which all mock '@/platform/keyStore'. Each test starts on a device on which
 * nobody has signed in.
 */

export const EMAIL = 'Anna+1@example.com';

/** What the device's key store holds. */
export const secrets =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore').entries;

/** What is to be undone at the end of a test. */
const ended: (() => void)[] = [];

beforeEach(() => {
  secrets.clear();
  clearAuthHeaders();
});

afterEach(() => {
  for (const tidyUp of ended.splice(0)) tidyUp();
});

/** Stores what a sign-in on a trusted device in GB leaves in the key store. */
export function storeSession(more: Record<string, string> = {}) {
  const session = {
    [StorageKey.USER_EMAIL]: EMAIL,
    [StorageKey.REFRESH_TOKEN]: 'refresh-1',
    '826_anna1example.comDEVICE_TOKEN': 'device-1',
    ...more,
  };
  for (const [key, value] of Object.entries(session)) secrets.set(key, value);
}

/** Gives the device time to do what it was asked for. */
export const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

/** From now on the key store fails to read ("get") or write ("set") each entry whose key ends with `name`. */
export function lose(operation: 'get' | 'set', name: string) {
  const carryOut = secrets[operation].bind(secrets) as (...given: string[]) => never;
  const spy = jest.spyOn(secrets, operation).mockImplementation((...given: string[]) => {
    if (given[0]?.endsWith(name)) throw new Error('key lost');
    return carryOut(...given);
  });
  ended.push(() => spy.mockRestore());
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

/** Answers as the back end does for a customer with whom all is well. */
export const answerAsUsual = ({ method, path }: SentRequest) =>
  usualAnswers[`${method} ${path}`] ?? { status: 404 };

type Given = NonNullable<Parameters<typeof startSagas>[1]>;

/** Runs the session's sagas as the app does, on a device that knows its customer. The flags are loaded at once. */
export function startSession({ state, answers }: Given = {}, ...more: (() => Generator)[]) {
  const app = startSagas([watchLoggerSagas, watchAuthSagas, identifyAtOnce, ...more], {
    state: { ...state, auth: { formattedCustomerId: 'C7', ...state?.auth } },
    answers: { 'other calls': answerAsUsual, ...answers },
  });
  ended.push(app.stop);
  return app;
}

function* identifyAtOnce() {
  yield* takeEvery(completeAuthDetails.success, function* () {
    yield* put(fetchFeatureFlagsIdentify.success());
  });
}

/** Collects the routes that are opened from now on, each with its name and its params. */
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
