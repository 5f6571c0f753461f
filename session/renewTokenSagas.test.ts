import type { AxiosResponse } from 'axios';
import { all } from 'typed-redux-saga';
import { told } from '@/platform/journal';
import { toast } from '@/shared/domain/toast';
import { logOutRequest, logOutSuccess, renewTokenRequest } from '@/state/auth/actions';
import { globalLoaderRequest } from '@/state/globalLoader/actions';
import type { SentRequest } from '@/testing/backEndAnswers';
import { client, vgsClient } from './http/clients';
import { runSagaApi } from './http/runSagaApi';
import { EMAIL, RENEWAL, secrets, startSession, storeSession } from './testSession';

jest.mock('@/platform/keyStore');
jest.spyOn(toast, 'error').mockImplementation();

/** Three operations at once, each of which the back end answers only for the new token. */
function callThree(answers: Parameters<typeof startSession>[0] = {}) {
  const results: unknown[] = [];
  const answer = ({ path, headers }: SentRequest) =>
    headers.authorization === 'Bearer access-2' ? { data: path } : { status: 401, data: 'expired' };
  function* ask(call: Promise<AxiosResponse>) {
    results.push((yield* runSagaApi(call)).data);
  }
  const app = startSession(
    { answers: { 'GET /spend': answer, 'GET /plan': answer, 'GET /accounts': answer, ...answers.answers } },
    function* () {
      yield* all([ask(client.get('/spend')), ask(client.get('/plan')), ask(vgsClient.get('/accounts'))]);
    },
  );
  return { app, results };
}

const sent = (app: ReturnType<typeof startSession>, wanted: string) =>
  app.requests.filter(({ path }) => path === wanted).length;

test('one renewal serves all calls that wait for it, with the new token on every client', async () => {
  storeSession();
  const { app, results } = callThree();
  await app.until(globalLoaderRequest);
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

test.each([
  ['is refused', { [RENEWAL]: { status: 400, data: {} } }, 1],
  ['gets no answer', { [RENEWAL]: 'no answer' as const }, 1],
  ['lacks the device token', {}, 0],
])('a session whose renewal %s is over', async (_how, answers, renewals) => {
  storeSession();
  if (!renewals) secrets.delete('826_anna1example.comDEVICE_TOKEN');
  const { app, results } = callThree({ answers });
  await app.until(logOutSuccess);
  expect(results).toEqual(['expired', 'expired', 'expired']);
  expect(sent(app, '/customer-api/auth0/renew-accesstoken')).toBe(renewals);
  expect(app.getState().auth).toMatchObject({ activeRouter: 'GUEST', isAppReady: true });
  expect(secrets.has('USER_EMAIL')).toBe(false);
  expect(toast.error).not.toHaveBeenCalled();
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
  expect(app.getState().loading[renewTokenRequest.loadingKey]).toBe(false);
  expect(client.defaults.headers.common.Authorization).toBeUndefined();
});
