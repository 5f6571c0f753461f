import { put, takeEvery } from 'typed-redux-saga';
import { documents } from '@/platform/documents';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { renewTokenRequest } from '@/state/auth/actions';
import { startSagas } from '@/testing/startSagas';
import { setBearer } from './bearer';
import { runSagaBlobApi } from './runSagaBlobApi';

jest.mock('@/platform/documents');

const token = { accessToken: 'access-1', expiresAt: '2026-01-01T00:00:00Z' };

test.each([
  ['the path of the saved document', token, 200, { data: 'file:///documents/US_LOAN_AGREEMENTS.pdf' }],
  ['nothing, and no file, for a refusal', token, 404, undefined],
  ['nothing when nobody is signed in', undefined, 200, undefined],
])('a download gives %s', async (_what, signedInWith, status, expected) => {
  let result: unknown;
  const app = startSagas(
    [
      function* () {
        const url = 'https://api.example.com/agreement?id=1';
        result = yield* runSagaBlobApi(url, 'US_LOAN_AGREEMENTS', 'pdf');
      },
    ],
    {
      state: { auth: { token: signedInWith } },
      answers: { 'GET /agreement': { status, data: new ArrayBuffer(4) } },
    },
  );
  await new Promise((resolve) => setTimeout(resolve));
  expect(result).toEqual(expected);
  expect(app.requests.map(({ headers }) => headers.authorization)).toEqual(
    signedInWith ? ['Bearer access-1'] : [],
  );
  if (!expected) expect(documents.remove).toHaveBeenLastCalledWith('US_LOAN_AGREEMENTS.pdf');
});

test('a download with an expired token has it renewed and still succeeds', async () => {
  setBearer('access-1');
  let result: { data: string } | undefined;
  startSagas(
    [
      function* () {
        yield* takeEvery(renewTokenRequest.start, function* () {
          setBearer('access-2');
          yield* put(renewTokenRequest.success({ accessToken: 'access-2', expiresIn: 1 }));
        });
      },
      function* () {
        result = yield* runSagaBlobApi('https://api.example.com/agreement', 'US_LOAN_AGREEMENTS', 'pdf');
      },
    ],
    {
      state: { auth: { token }, flags: { [BooleanFlag.RENEW_HEADER_RESET]: true } },
      answers: {
        'GET /agreement': ({ headers }) =>
          headers.authorization === 'Bearer access-2' ? { data: new ArrayBuffer(4) } : { status: 401 },
      },
    },
  );
  await new Promise((resolve) => setTimeout(resolve));
  expect(result?.data).toBe('file:///documents/US_LOAN_AGREEMENTS.pdf');
});
