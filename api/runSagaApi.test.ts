import { put, takeEvery } from 'typed-redux-saga';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { renewTokenRequest } from '@/state/auth/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { client } from './clients';
import { runSagaApi } from './runSagaApi';

let renewals: number;

beforeEach(() => {
  renewals = 0;
  client.defaults.headers.common.Authorization = 'Bearer old';
});

function* renewAtOnce() {
  yield* takeEvery(renewTokenRequest.start, function* () {
    renewals += 1;
    client.defaults.headers.common.Authorization = 'Bearer new';
    yield* put(renewTokenRequest.success({ accessToken: 'new', expiresIn: 1 }));
  });
}

/** Posts an order through `runSagaApi`. The back end gives the `answers` one after the other. */
async function order(answers: (GivenAnswer | (() => GivenAnswer))[], keepsHeaders = false) {
  let outcome: unknown;
  const app = startSagas(
    [
      renewAtOnce,
      function* () {
        const headers = { 'Cache-Control': 'no-cache' };
        try {
          outcome = (yield* runSagaApi(client.post('/orders', { amount: 5 }, { headers }))).status;
        } catch (error) {
          outcome = (error as Error).message;
        }
      },
    ],
    {
      state: { flags: { [BooleanFlag.RENEW_HEADER_RESET]: keepsHeaders } },
      answers: {
        'POST /orders': () => {
          const answer = answers.shift() ?? { status: 500 };
          return typeof answer === 'function' ? answer() : answer;
        },
      },
    },
  );
  await new Promise((resolve) => setTimeout(resolve));
  return { outcome, requests: app.requests };
}

const status = (code: number) => ({ status: code, data: {} });

test.each([
  ['an answer comes back as it is', [status(200)], 200, 1],
  ['a business outcome comes back as an answer', [status(406)], 406, 1],
  ['a failure stays a failure', [status(500)], 'Request failed with status code 500', 1],
  ['an expired token is renewed', [status(401), status(201)], 201, 2],
  ['there is one retry only', [status(401), status(401)], 'Request failed with status code 401', 2],
])('%s', async (_what, answers, outcome, requests) => {
  const result = await order(answers);
  expect(result.outcome).toBe(outcome);
  expect(result.requests).toHaveLength(requests);
});

test('a token that another call has had renewed meanwhile is not renewed again', async () => {
  const refuseLate = () => {
    client.defaults.headers.common.Authorization = 'Bearer newer';
    return status(401);
  };
  const { outcome, requests } = await order([refuseLate, status(200)]);
  expect([outcome, renewals]).toEqual([200, 0]);
  expect(requests[1]?.headers.authorization).toBe('Bearer newer');
});

test('a refused call renews no token for a guest, nor for a customer who has signed out meanwhile', async () => {
  const signOut = () => delete client.defaults.headers.common.Authorization;
  const refuseLate = () => {
    signOut();
    return status(401);
  };
  for (const answer of [refuseLate, status(401)]) {
    const { outcome, requests } = await order([answer]);
    expect([outcome, renewals]).toEqual(['Request failed with status code 401', 0]);
    expect(requests).toHaveLength(1);
  }
});

test.each([false, true])(
  'the retry carries the new token and a readable body (keeps headers: %p)',
  async (keeps) => {
    const { requests } = await order([status(401), status(200)], keeps);
    expect(requests[1]?.body).toEqual({ amount: 5 });
    expect(requests[1]?.headers).toMatchObject({
      authorization: 'Bearer new',
      'content-type': 'application/json',
      'user-agent': expect.stringContaining('Locale/en-GB'),
    });
    expect(requests[1]?.headers['cache-control']).toBe(keeps ? 'no-cache' : undefined);
  },
);
