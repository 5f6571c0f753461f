import { toApiError } from '@/api/answers';
import { client, vgsClient } from '@/api/clients';
import { clearJournal, fail, told } from '@/platform/journal';
import { toast } from '@/shared/device/toast';
import { authenticateRequest, deviceTokenRequest, logOutRequest, logOutSuccess } from '@/state/auth/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import type { SentRequest } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { EMAIL, newSession, SIGN_IN, secrets, settled, startSession } from '@/testing/session';

jest.mock('@/platform/keyStore');
jest.spyOn(toast, 'error').mockImplementation();

const signIn = (email: string) =>
  authenticateRequest.start({ email, password: `${email}-password`, skipOtpSend: false, uiToken: '' });
const answerSignIn = ({ body }: SentRequest) => {
  const { emailId } = body as { emailId: string };
  return {
    data: { data: { ...newSession, accessToken: `${emailId}-access`, refreshToken: `${emailId}-refresh` } },
  };
};

beforeEach(() => {
  clearJournal();
});

test('after a sign-out, nothing of the customer is left for whoever signs in next', async () => {
  const ownEntries = {
    '826_anna1example.comDEVICE_TOKEN': 'anna-device',
    '826_anna1example.comPASSCODE': '0123',
  };
  for (const [key, value] of Object.entries(ownEntries)) secrets.set(key, value);
  fail('liveChat', 'logout');
  fail('sessionRecording', 'resetSession');
  const app = startSession({ answers: { [SIGN_IN]: answerSignIn } });
  app.dispatch(signIn(EMAIL));
  await app.until(globalLoaderRequest);

  app.dispatch(logOutRequest());
  await app.until(logOutSuccess);
  await settled();
  const { auth } = app.getState();
  expect([auth.activeRouter, auth.token, auth.customer]).toEqual(['GUEST', undefined, undefined]);
  for (const { defaults } of [client, vgsClient])
    expect(defaults.headers.common.Authorization).toBeUndefined();
  expect(told('cardVault', 'setCustomHeaders').at(-1)).toEqual([{}]);
  expect(Object.fromEntries(secrets)).toEqual(ownEntries);

  const before = app.requests.length;
  app.dispatch(signIn('bea@example.com'));
  await settled();
  const later = JSON.stringify(app.requests.slice(before));
  expect(later).toContain('Bearer bea@example.com-access');
  expect(later).not.toMatch(/anna/i);
  expect(app.getState().auth.activeRouter).toBe('APP');
});

test('a customer who never signed out leaves nothing either, and cannot come back in', async () => {
  const email = 'bea@example.com';
  secrets.set('USER_EMAIL', email);
  const customerDetails = makeCustomerDetails({ emailId: email });
  let answer = (_given: object) => {};
  const app = startSession({
    state: { customer: { customerDetails } },
    answers: {
      [SIGN_IN]: answerSignIn,
      'POST /customer-api/device/token': () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    },
  });
  app.dispatch(deviceTokenRequest.start({ email, otp: '246810', deviceGuid: 'check-1' }));
  app.dispatch(signIn(EMAIL));
  await app.until(globalLoaderRequest);
  answer({ data: { deviceToken: 'bea-device', accessToken: 'bea-access' } });
  await settled();
  expect(client.defaults.headers.common.Authorization).toBe(`Bearer ${EMAIL}-access`);
  expect(app.getState().customer.customerDetails).toBeUndefined();
  expect(told('liveChat', 'logout')).toHaveLength(1);
});

test('an answer that is still on its way at the sign-out reaches nobody', async () => {
  let answer = (_given: object) => {};
  const app = startSession({
    answers: {
      [SIGN_IN]: answerSignIn,
      'GET /late': () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    },
  });
  app.dispatch(signIn(EMAIL));
  await app.until(globalLoaderRequest);
  const late = client.get('/late').catch(toApiError);
  await new Promise((resolve) => setTimeout(resolve));
  app.dispatch(logOutRequest());
  answer({ data: 'purchases' });
  expect(await late).toMatchObject({ silent: true, skipLogging: true });
});
