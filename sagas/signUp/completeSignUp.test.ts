import { createIntl } from 'react-intl';
import { clearAuthHeaders } from '@/api/bearer';
import { callConfig } from '@/i18n/callConfig';
import { watchAuthRenewTokenSagas } from '@/session/renewTokenSagas';
import { setTokenInfo } from '@/state/auth/actions';
import { beforeOnboarding, completeSignUp, fetchOnboardingAgreements } from '@/state/signUp/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { agreementsFlow } from '../spend/agreementsFlow';
import { onboardingFlow } from './onboardingFlow';
import { personalDetailsFlow } from './personalDetailsFlow';

jest.mock('@/platform/keyStore');
const { entries: secrets } =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore');

const SIGN_IN_TOKEN = '0a1B2c3D-0000-1111-2222-0123456789ab';
const AGREEMENTS = 'GET /customer-api/v2/agreements/requires-signature';
const COMPLETE = 'POST /customer-api/complete-onboarding/7';
const SIGN_IN = `POST /customer-api/verifytoken/${SIGN_IN_TOKEN}`;

const content = (data: object) => ({ data: { data } });
const session = { accessToken: 'signed-in', expiresIn: 3600, customer: { emailId: 'nora@example.com' } };

/** Credit is granted, and there is nothing to sign. */
const granted: GivenAnswers = {
  'POST /customer-api/verifytoken/a%2Fb': content({ accessToken: 'verified' }),
  'POST /customer-api/submitcustomer/verified': content({ token: 'granted' }),
  'POST /customer-api/verifytoken/granted': content({ accessToken: 'access-1', expiresIn: 600 }),
  [AGREEMENTS]: { data: { agreements: [] } },
  [COMPLETE]: content({ redirectUrl: `https://varbo.example/welcome/${SIGN_IN_TOKEN}?new=1` }),
  [SIGN_IN]: content({ ...session, deviceToken: 'device-1', deviceGuid: 'guid-1' }),
};

function apply(answers: GivenAnswers = {}) {
  callConfig.intl = createIntl({ locale: 'en' });
  const app = startSagas([personalDetailsFlow, onboardingFlow, agreementsFlow, watchAuthRenewTokenSagas], {
    state: { signUp: { customerId: 7 } },
    answers: { ...granted, ...answers },
  });
  app.dispatch(completeSignUp.start({ accessToken: 'a/b' }));
  return app;
}

beforeEach(() => secrets.clear());
afterEach(clearAuthHeaders);

test('whoever has nothing to sign is signed in at once, on a device that is trusted', async () => {
  jest.useFakeTimers({ now: new Date('2031-01-01T00:00:00Z'), doNotFake: ['nextTick', 'queueMicrotask'] });
  const app = apply();
  await app.until(beforeOnboarding.success);
  jest.useRealTimers();
  expect(app.actions.filter(setTokenInfo.start.match).map(({ payload }) => payload)).toEqual([
    { accessToken: 'access-1', expiresAt: '2031-01-01T00:43:20.000Z' },
    { accessToken: 'signed-in', expiresAt: '2031-01-01T01:33:20.000Z' },
  ]);
  expect(secrets.get('826_noraexample.comDEVICE_TOKEN')).toBe('device-1');
});

test('the device is not trusted unless the sign-in names it', async () => {
  const app = apply({ [SIGN_IN]: content({ ...session, deviceToken: 'device-1' }) });
  await app.until(beforeOnboarding.success);
  expect(secrets.size).toBe(0);
});

test.each([
  ['nothing', []],
  ['an agreement', [{ agreementType: 'UK_RCA_INSTORE_FEES', url: '/agreement' }]],
])(
  'whoever has %s to sign goes on, whether the answer has it in the body itself or in `data`',
  async (_, agreements) => {
    for (const data of [{ agreements }, { data: { agreements } }]) {
      const app = apply({ [AGREEMENTS]: { data }, 'other calls': { status: 404 } });
      await app.until(completeSignUp.success);
      expect(app.getState().signUp.agreements).toEqual({ agreements });
      expect(app.actions.some(beforeOnboarding.start.match)).toBe(agreements.length === 0);
    }
  },
);

test('a new customer is signed in even if the back end does not say how long their tokens last', async () => {
  const app = apply({
    'POST /customer-api/verifytoken/granted': content({ accessToken: 'access-1' }),
    [SIGN_IN]: content({ ...session, expiresIn: undefined }),
  });
  await app.until(beforeOnboarding.success);
  expect(app.getState().auth.token?.accessToken).toBe('signed-in');
});

test.each([
  ['cannot be fetched', { status: 500, data: {} }],
  ['are missing from the answer', { data: {} }],
])('the sign-up fails, and does not wait for ever, if the agreements to sign %s', async (_, answer) => {
  const app = apply({ [AGREEMENTS]: answer });
  await app.until(completeSignUp.error);
  expect(Object.values(app.getState().loading)).not.toContain(true);
  expect(app.actions.some(fetchOnboardingAgreements.error.match)).toBe(true);
  expect(app.actions.some(beforeOnboarding.start.match)).toBe(false);
});

test('without a token to sign in with, the sign-up fails and sends no further request', async () => {
  const app = apply({ [COMPLETE]: content({ redirectUrl: 'https://varbo.example/welcome' }) });
  const { payload } = await app.until(beforeOnboarding.error);
  expect(payload).toMatchObject({ message: 'Oops, something went wrong' });
  expect(app.requests.at(-1)?.path).toBe('/customer-api/complete-onboarding/7');
});
