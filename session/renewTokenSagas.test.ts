import type { AxiosResponse } from 'axios';
import { all } from 'typed-redux-saga';
import { setBearer } from '@/api/bearer';
import { client, vgsClient } from '@/api/clients';
import { runSagaApi } from '@/api/runSagaApi';
import { told } from '@/platform/journal';
import { toast } from '@/shared/device/toast';
import { completeAuthDetails, logOutRequest, logOutSuccess, renewTokenRequest } from '@/state/auth/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import type { GivenAnswers, SentRequest } from '@/testing/backEndAnswers';
import {
  answerAsUsual,
  EMAIL,
  RENEWAL,
  secrets,
  settled,
  startSession,
  storeSession,
} from '@/testing/session';

jest.mock('@/platform/keyStore');
jest.spyOn(toast, 'error').mockImplementation();

beforeEach(() => setBearer('access-1'));

const answerIfNew = ({ path, headers }: SentRequest) =>
  headers.authorization === 'Bearer access-2' ? { data: path } : { status: 401, data: 'expired' };

const later = (milliseconds: number, answer: typeof answerAsUsual) => async (request: SentRequest) => {
  await new Promise((resolve) => setTimeout(resolve, milliseconds));
  return answer(request);
};

/** Starts three operations at once, with a token that has expired. */
function callThree(answers: GivenAnswers) {
  const results: unknown[] = [];
  function* ask(call: Promise<AxiosResponse>) {
    results.push((yield* runSagaApi(call)).data);
  }
  const calls = { 'GET /spend': answerIfNew, 'GET /plan': answerIfNew, 'GET /accounts': answerIfNew };
  const app = startSession({ answers: { ...calls, ...answers } }, function* () {
    yield* all([ask(client.get('/spend')), ask(client.get('/plan')), ask(vgsClient.get('/accounts'))]);
  });
  return { app, results };
}

const sent = (app: ReturnType<typeof startSession>, wanted: string) =>
  app.requests.filter(({ path }) => path === wanted).length;

test('one renewal serves all calls that wait for it, with the new token on every client', async () => {
  storeSession();
  // The last refusal comes while the renewal for the others is under way.
  const { app, results } = callThree({
    'GET /accounts': later(2, answerIfNew),
    [RENEWAL]: later(10, answerAsUsual),
  });
  await app.until(globalLoaderRequest);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(results).toEqual(['/spend', '/plan', '/accounts']);
  expect(sent(app, '/customer-api/auth0/renew-accesstoken')).toBe(1);
  expect(sent(app, '/spend')).toBe(2);
  expect(app.requests.find(({ body }) => body)?.body).toEqual({
    emailId: EMAIL,
    refreshToken: 'refresh-1',
    deviceToken: 'device-1',
  });
  expect(told('cardVault', 'setCustomHeaders').at(-1)).toEqual([{ Authorization: 'Bearer access-2' }]);
  expect(secrets.get('REFRESH_TOKEN')).toBe('refresh-2');
  expect(app.getState().auth.activeRouter).toBe('APP');
});

test('a renewal stores the whole session anew, which makes it readable on a locked iPhone', async () => {
  storeSession();
  const store = jest.spyOn(secrets, 'set');
  const app = startSession();
  app.dispatch(renewTokenRequest.start());
  await settled();
  const stored = Object.fromEntries(store.mock.calls);
  expect(stored).toEqual({
    USER_EMAIL: EMAIL,
    REFRESH_TOKEN: 'refresh-2',
    '826_anna1example.comDEVICE_TOKEN': 'device-1',
  });
});

test('a renewal in the open app changes the token and nothing else', async () => {
  storeSession();
  const app = startSession();
  app.dispatch(renewTokenRequest.start());
  await app.until(globalLoaderRequest);
  const isLoading = () => app.getState().loading[completeAuthDetails.loadingKey];
  expect(isLoading()).toBe(false);

  await app.carryOut(renewTokenRequest.start(), renewTokenRequest);
  expect(app.actions).not.toContainEqual(expect.objectContaining({ type: completeAuthDetails.start.type }));
  expect(isLoading()).toBe(false);
});

test('a renewal during the sign-up does not let in a customer who still has to sign the agreement', async () => {
  storeSession();
  const app = startSession({ state: { auth: { activeRouter: 'GUEST' } } });
  await app.carryOut(renewTokenRequest.start(), renewTokenRequest);
  await settled();
  expect(app.getState().auth).toMatchObject({ activeRouter: 'GUEST', token: { accessToken: 'access-2' } });
});

test.each([
  ['is refused', { [RENEWAL]: { status: 400, data: {} } }, 1],
  ['is refused with a web page', { [RENEWAL]: { status: 401, data: '<html>Sign in</html>' } }, 1],
  ['lacks the device token', {}, 0],
])('a session ends if its renewal %s', async (_how, answers, renewals) => {
  storeSession();
  if (!renewals) secrets.delete('826_anna1example.comDEVICE_TOKEN');
  const { app, results } = callThree(answers);
  await app.until(logOutSuccess);
  expect(results).toEqual(['expired', 'expired', 'expired']);
  expect(sent(app, '/customer-api/auth0/renew-accesstoken')).toBe(renewals);
  expect(app.getState().auth).toMatchObject({ activeRouter: 'GUEST', isAppReady: true });
  expect(secrets.has('USER_EMAIL')).toBe(false);
  expect(toast.error).not.toHaveBeenCalled();
});

test.each([
  ['APP', 'APP', 'no answer'],
  ['AWAITING_REAUTH', 'AWAITING_REAUTH', 'no answer'],
  ['AWAITING_REAUTH', 'AWAITING_REAUTH', { status: 503 }],
  ['AWAITING_REAUTH', 'AWAITING_REAUTH', { status: 408 }],
  ['AWAITING_REAUTH', 'AWAITING_REAUTH', { status: 429 }],
  ['AWAITING_REAUTH', 'AWAITING_REAUTH', { status: 403, data: '<html>Blocked</html>' }],
  // The app starts without a lock screen, and no router is active yet.
  [undefined, 'AWAITING_REAUTH', 'no answer'],
] as const)(
  'a session whose renewal gets no answer stays on the device (%s)',
  async (activeRouter, next, answer) => {
    storeSession();
    const answers = { [RENEWAL]: answer, 'GET /spend': { status: 401 } };
    const failures: unknown[] = [];
    const app = startSession({ answers, state: { auth: { activeRouter } } }, function* () {
      try {
        yield* runSagaApi(client.get('/spend'));
      } catch (error) {
        failures.push(error);
      }
    });
    await app.until(globalLoaderRequest);
    await new Promise((resolve) => setTimeout(resolve));
    expect(app.getState().auth.activeRouter).toBe(next);
    expect(secrets.get('REFRESH_TOKEN')).toBe('refresh-1');
    expect(failures).toMatchObject([{ code: 'ERR_NETWORK' }]);
  },
);

test('if a renewal gets no answer while the app opens, the app keeps the token that it has', async () => {
  storeSession();
  const app = startSession({
    answers: { [RENEWAL]: 'no answer' },
    state: {
      auth: { activeRouter: 'AWAITING_REAUTH' },
      request: { [completeAuthDetails.loadingKey]: { status: 'REQUEST' } },
    },
  });
  app.dispatch(renewTokenRequest.start());
  await settled();
  expect(app.actions.some(renewTokenRequest.error.match)).toBe(true);
  expect(client.defaults.headers.common.Authorization).toBe('Bearer access-1');
});

test('a renewed token counts even if the back end does not say how long it lasts', async () => {
  storeSession();
  const app = startSession({ answers: { [RENEWAL]: { data: { data: { accessToken: 'access-2' } } } } });
  app.dispatch(renewTokenRequest.start());
  await app.until(renewTokenRequest.success);
  expect(client.defaults.headers.common.Authorization).toBe('Bearer access-2');
});

test('a customer who signs out during a renewal stays signed out', async () => {
  storeSession();
  let answerRenewal = (_answer: object) => {};
  const app = startSession({
    answers: { [RENEWAL]: () => new Promise((resolve) => (answerRenewal = resolve)) },
  });
  app.dispatch(renewTokenRequest.start());
  await new Promise((resolve) => setTimeout(resolve));
  app.dispatch(logOutRequest());
  answerRenewal({ data: { data: { accessToken: 'access-2', expiresIn: 3600 } } });
  await app.until(logOutSuccess);
  const { activeRouter, token } = app.getState().auth;
  expect([activeRouter, token]).toEqual(['GUEST', undefined]);
  expect(app.getState().loading[renewTokenRequest.loadingKey]).toBeFalsy();
  expect(client.defaults.headers.common.Authorization).toBeUndefined();
});
