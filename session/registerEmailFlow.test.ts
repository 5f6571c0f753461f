import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { toast } from '@/shared/device/toast';
import { sendSocureData } from '@/state/app/actions';
import { completeAuthDetails, sendAdTrackingData } from '@/state/auth/actions';
import { fetchOnboardingAgreements, registerEmail, setArkoseShouldMount } from '@/state/signUp/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { EMAIL, newSession, secrets, startSession, watchNavigation } from '@/testing/session';
import { registerEmailFlow } from './registerEmailFlow';

jest.mock('@/platform/keyStore');

const showError = jest.spyOn(toast, 'error').mockImplementation();
beforeAll(() => {
  callConfig.intl = createIntl({ locale: 'en' });
});
beforeEach(() => showError.mockClear());

const signUp = registerEmail.start({
  emailId: EMAIL,
  password: 'correct horse',
  termsAndConditions: true,
  newsletter: false,
  inviteCode: 'FROM-SCREEN',
  uiToken: 'challenge',
});
const account = (fields: object): GivenAnswer => ({ data: { data: { ...newSession, ...fields } } });

const start = (...answers: GivenAnswer[]) =>
  startSession(
    {
      answers: {
        'POST /customer-api/auth0/signup': () => answers.shift() ?? {},
        'POST /customer-api/verifytoken/access-1': { data: { data: { accessToken: 'access-4' } } },
      },
    },
    registerEmailFlow,
  );

test('a new customer goes on with their phone number, invited by the link they came with', async () => {
  const routes = watchNavigation();
  await keyValueStore.setItem(StorageKey.INVITE_CODE, 'FROM-LINK');
  const app = start(account({ registrationStageId: 3, contactData: { firstName: 'Anna' } }));
  app.dispatch(signUp);
  await app.until(sendAdTrackingData.start);
  expect(app.requests[0]).toMatchObject({
    headers: { timestamp: expect.any(String), hash: expect.any(String) },
    body: { emailId: EMAIL, inviteCode: 'FROM-LINK', uiToken: 'challenge', deviceToken: null },
  });
  expect(routes).toEqual([{ name: 'GetStarted' }]);
  expect(app.getState().signUp).toMatchObject({
    customerId: 7,
    emailId: EMAIL,
    contactData: { firstName: 'Anna' },
  });
  expect(Object.fromEntries(secrets)).toEqual({ USER_EMAIL: EMAIL, REFRESH_TOKEN: 'refresh-1' });
  const { payload } = await app.until(registerEmail.success);
  expect(payload).not.toHaveProperty('refreshToken');
});

test('an account that is already complete opens the app', async () => {
  const app = start(account({}));
  app.dispatch(signUp);
  const { payload } = await app.until(completeAuthDetails.start);
  expect(payload).toEqual({ keepRouter: false, needsPasscode: true });
});

test.each([
  ['access-1', 'CreditSuccess', 'access-4'],
  ['', 'SignIn', undefined],
])(
  'a customer who was granted credit before and gets the token "%s" goes on at %s',
  async (accessToken, screen, bearer) => {
    const routes = watchNavigation();
    const app = start(account({ registrationStageId: 11, accessToken }));
    app.dispatch(signUp);
    await app.until(registerEmail.success);
    expect(routes).toEqual([expect.objectContaining({ name: screen })]);
    expect(app.getState().auth.token?.accessToken).toBe(bearer);
    expect(app.actions.some(fetchOnboardingAgreements.start.match)).toBe(bearer !== undefined);
  },
);

test('a new attempt is possible after a refusal and after a device check', async () => {
  const routes = watchNavigation();
  const app = start(
    { status: 400, data: { error: { displayMessage: 'Email in use' } } },
    account({ registrationStageId: 4, deviceGuid: 'check-1', lastFour: '1234', countryCode: '44' }),
    account({ registrationStageId: 10 }),
  );
  for (const attempt of [1, 2, 3]) {
    app.dispatch(signUp);
    await new Promise((resolve) => setTimeout(resolve, 5));
    expect(app.actions.filter(setArkoseShouldMount.match)).toHaveLength(attempt);
  }
  expect(showError.mock.calls.map(([said]) => said)).toEqual(['Email in use', 'Oops, something went wrong']);
  expect(routes).toEqual([{ name: 'VerifyDeviceOtp', params: { email: EMAIL, registrationStageId: 4 } }]);
  expect(app.getState().signUp.customerId).toBe(7);
  // The device's risk data are also sent for a customer who still has to enter a code.
  expect(app.actions.filter(sendSocureData.match)).toHaveLength(2);
});
