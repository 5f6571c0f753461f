import { createHmac } from 'node:crypto';
import { createIntl } from 'react-intl';
import { Linking } from 'react-native';
import { callConfig } from '@/i18n/callConfig';
import { journal } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { initDD } from '@/services/logging';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { toast } from '@/shared/device/toast';
import {
  authenticateRequest,
  completeAuthDetails,
  deviceTokenRequest,
  setActiveRouter,
} from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { globalLoaderRequest } from '@/state/globalLoader';
import { notificationOpened } from '@/state/notification';
import { fetchOnboardingAgreements } from '@/state/signUp/actions';
import {
  CUSTOMER,
  EMAIL,
  newSession,
  SIGN_IN,
  secrets,
  startSession,
  watchNavigation,
} from '@/testing/session';

jest.mock('@/platform/keyStore');

const PASSWORD = 'correct horse';
const DEVICE_TOKEN_KEY = '826_anna1example.comDEVICE_TOKEN';
const signIn = authenticateRequest.start({
  email: EMAIL,
  password: PASSWORD,
  skipOtpSend: false,
  uiToken: 'challenge',
});
const showError = jest.spyOn(toast, 'error').mockImplementation();

beforeAll(async () => {
  callConfig.intl = createIntl({ locale: 'en' });
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'id' });
  await initMixpanel(undefined, 'token');
});

beforeEach(() => {
  showError.mockClear();
});

test('the right password on a trusted device opens the app', async () => {
  secrets.set(DEVICE_TOKEN_KEY, 'device-1');
  const hideToast = jest.spyOn(toast, 'hide');
  const app = startSession();
  app.dispatch(signIn);
  await app.until(globalLoaderRequest);

  const [request, details] = app.requests;
  expect(request).toMatchObject({
    path: '/customer-api/auth0/signin',
    body: {
      emailId: EMAIL,
      password: PASSWORD,
      deviceToken: 'device-1',
      skipOtpSend: false,
      uiToken: 'challenge',
    },
  });
  const { timestamp, hash } = request?.headers ?? {};
  const expected = createHmac('sha256', PRODUCTION_ENV.REQUEST_SIGNING_KEY)
    .update(`/customer-api/auth0/signin${timestamp}`)
    .digest('base64');
  expect(hash).toBe(encodeURIComponent(expected));
  expect(details?.headers.authorization).toBe('Bearer access-1');

  expect(app.getState().auth).toMatchObject({ activeRouter: 'APP', isAppReady: true });
  expect(Object.fromEntries(secrets)).toMatchObject({ USER_EMAIL: EMAIL, REFRESH_TOKEN: 'refresh-1' });
  expect(showError).not.toHaveBeenCalled();
  expect(hideToast).toHaveBeenCalledTimes(1);

  const told = journal.filter(({ sdk }) => sdk === 'remoteLogging' || sdk === 'analytics');
  expect(told.length).toBeGreaterThan(0);
  for (const secret of [PASSWORD, EMAIL, 'access-1', 'refresh-1', 'device-1', 'challenge']) {
    expect(JSON.stringify(told)).not.toContain(secret);
  }
});

const refusal = (status: number, error: object) => ({ status, data: { error } });

test.each([
  ['a wrong password', refusal(400, { displayMessage: 'Wrong password' }), ['Wrong password']],
  ['a suspended account', refusal(200, { displayMessage: 'You are suspended' }), ['You are suspended']],
  ['a refusal without a reason', refusal(400, { displayMessage: '' }), ['Oops, something went wrong']],
  ['a refusal by number', refusal(400, { displayMessage: 5 }), ['Oops, something went wrong']],
  [
    'a suspension without a reason',
    refusal(200, { displayMessage: ' ' }),
    ['You could not be signed in. Please try again.'],
  ],
  [
    'an account in another country',
    refusal(400, { displayMessage: 'Not found', errorCode: 'ERR_AUTH0_500' }),
    ['Not found\nPlease ensure you are in the correct country before logging in'],
  ],
  ['no network', 'no answer' as const, ["We can't reach Varbo. Please check your connection and try again."]],
  [
    'a registration that has no screen',
    { data: { data: { ...newSession, registrationStageId: 5 } } },
    ['Oops, something went wrong'],
  ],
])('%s: the customer is told once why the sign-in failed, and can retry', async (_who, answer, message) => {
  const app = startSession({ answers: { [SIGN_IN]: answer } });
  app.dispatch(signIn);
  await app.until(globalLoaderRequest);
  expect(showError.mock.calls.map(([said]) => said)).toEqual(message);
  const { auth, signUp, loading, request } = app.getState();
  expect(auth).toMatchObject({ activeRouter: 'GUEST', isAppReady: true });
  expect(signUp.arkoseShouldMount).toBe(true);
  expect(loading[authenticateRequest.loadingKey]).toBe(false);
  for (const secret of [PASSWORD, 'refresh-1']) expect(JSON.stringify(request)).not.toContain(secret);
});

test('a new device is trusted with the code from the phone', async () => {
  const routes = watchNavigation();
  const code = { email: EMAIL, otp: '123456', deviceGuid: 'check-1', registrationStageId: 0 as const };
  const app = startSession({
    answers: {
      [SIGN_IN]: {
        data: { data: { ...newSession, deviceGuid: 'check-1', lastFour: '1234', countryCode: '44' } },
      },
      'POST /customer-api/device/token': ({ body }) =>
        (body as typeof code).otp === code.otp
          ? { data: { deviceToken: 'device-2', accessToken: 'access-3' } }
          : { status: 400, data: { message: 'Wrong code', error: { displayMessage: '' } } },
    },
  });
  app.dispatch(signIn);
  await app.until(authenticateRequest.error);
  expect(routes).toEqual([{ name: 'VerifyDeviceOtp', params: { email: EMAIL, registrationStageId: 0 } }]);
  expect(app.getState().auth.contactInfo).toEqual({ lastFour: '1234', countryCode: '44' });
  expect(showError).not.toHaveBeenCalled();

  app.dispatch(deviceTokenRequest.start({ ...code, otp: '000000' }));
  await app.until(deviceTokenRequest.error);
  expect(showError.mock.lastCall?.[0]).toBe('Wrong code');
  expect(secrets.has(DEVICE_TOKEN_KEY)).toBe(false);

  app.dispatch(deviceTokenRequest.start(code));
  await app.until(completeAuthDetails.success);
  expect(secrets.get(DEVICE_TOKEN_KEY)).toBe('device-2');
  expect(app.requests.at(-1)?.headers.authorization).toBe('Bearer access-3');
});

test.each([
  [9, 'ACCEPTED', []],
  [11, 'CreditSuccess', ['POST /customer-api/verifytoken/access-1']],
] as const)('a registration that stopped at stage %i goes on at %s', async (stage, screen, calls) => {
  const routes = watchNavigation();
  const app = startSession({
    answers: {
      [SIGN_IN]: { data: { data: { ...newSession, registrationStageId: stage } } },
      'POST /customer-api/verifytoken/access-1': { data: { data: { accessToken: 'access-4' } } },
    },
  });
  app.dispatch(signIn);
  await app.until(authenticateRequest.error);
  expect(routes).toEqual([expect.objectContaining({ name: screen })]);
  const paths = app.requests.map(({ method, path }) => `${method} ${path}`);
  expect(paths.filter((path) => path.includes('verifytoken'))).toEqual(calls);
  expect(app.actions.some(fetchOnboardingAgreements.start.match)).toBe(calls.length > 0);
  expect(app.getState().auth.activeRouter).toBe('GUEST');
  expect(showError).not.toHaveBeenCalled();
});

test.each([
  [true, false, ['PasscodeCreateModal']],
  [true, true, []],
  [false, false, []],
])('passcode flag %p, passcode stored %p: the sign-in opens the screens %p', async (isOn, hasOne, opened) => {
  const routes = watchNavigation();
  if (hasOne) secrets.set('826_anna1example.comPASSCODE', '0123');
  const app = startSession({ state: { flags: { [BooleanFlag.PASSCODE]: isOn } } });
  app.dispatch(signIn);
  await app.until(globalLoaderRequest);
  expect(routes.map((route) => (route as { name: string }).name)).toEqual(opened);
  expect(app.getState().auth.activeRouter).toBe('APP');
});

test('the notification and the link that opened the app are followed after the sign-in, once', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  secrets.set('initialURL', 'varbo://refer');
  const notification = { notification: { additionalData: {} } } as never;
  const app = startSession({ state: { notification: { coldStartNotification: notification } } });
  app.dispatch(signIn);
  await app.until(globalLoaderRequest);
  expect(app.actions.filter(notificationOpened.match)).toEqual([notificationOpened(notification)]);
  expect(app.getState().notification.coldStartNotification).toBeNull();
  expect(open.mock.calls).toEqual([['varbo://refer']]);
  expect(secrets.has('initialURL')).toBe(false);
});

test.each([
  [undefined, 'AWAITING_REAUTH', 0],
  ['AWAITING_REAUTH', 'AWAITING_REAUTH', 0],
  ['GUEST', 'GUEST', 1],
  ['APP', 'APP', 1],
] as const)(
  'if a session cannot be completed, the lock screen itself says so, but elsewhere a toast does (router: %p)',
  async (activeRouter, next, toasts) => {
    secrets.set('USER_EMAIL', EMAIL);
    const app = startSession({
      state: { auth: { activeRouter } },
      answers: { [CUSTOMER]: { status: 500, data: {} } },
    });
    app.dispatch(completeAuthDetails.start());
    await app.until(globalLoaderRequest);
    expect(app.getState().auth.activeRouter).toBe(next);
    expect(showError).toHaveBeenCalledTimes(toasts);
    expect(secrets.get('USER_EMAIL')).toBe(EMAIL);
  },
);

test('a session that could not be completed before the app opened is completed in the app', async () => {
  const answers = [{ status: 500 }, { data: { data: { customer: { emailId: EMAIL } } } }];
  const app = startSession({ answers: { [CUSTOMER]: () => answers.shift() ?? {} } });
  app.dispatch(completeAuthDetails.start({ keepRouter: true, needsPasscode: false }));
  await app.until(completeAuthDetails.error);
  app.dispatch(setActiveRouter(ActiveRouter.APP));
  await app.until(completeAuthDetails.success);
  expect(app.getState().auth.customer).toMatchObject({ emailId: EMAIL });
});
