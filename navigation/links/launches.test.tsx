import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openPush } from '@/platform/pushNotifications';
import { storeSession } from '@/session/testSession';
import { clearPasscodeAndLogOut, renewTokenRequest } from '@/state/auth/actions';
import { arrive, inFront, settle, signedInBefore, startApp } from './testApp';

jest.mock('../lazyScreen');
jest.mock('@/platform/keyStore');

const DASHBOARD = 'TabStack › ShopStack › Dashboard';
const WELCOME = 'OnboardingStack › WelcomeToVarbo';

const startWithLink = (path: string) => {
  jest
    .spyOn(Linking, 'getInitialURL')
    .mockResolvedValueOnce(`com.payvarbo.app://${path}`)
    .mockResolvedValueOnce(`com.payvarbo.app://${path}`);
  return startApp();
};

const signIn = async ({ dispatch }: Awaited<ReturnType<typeof startApp>>) => {
  signedInBefore();
  await act(async () => dispatch(renewTokenRequest.start()));
  await settle();
};

test('the notification that started the app is followed after the unlock, and not again at the next start', async () => {
  openPush({ notificationId: '1', additionalData: { action: '|open-retailer-page|retailerId|42' } });
  signedInBefore();
  const first = await startApp();
  await settle();
  expect(inFront()).toBe('PasscodeEnter');
  await first.unlock();
  expect(inFront()).toBe('ECJStack › RetailerAnywhere');
  await first.unmount();

  const second = await startApp();
  await settle();
  await second.unlock();
  expect(inFront()).toBe(DASHBOARD);
});

test('the link that started the app is followed after the unlock', async () => {
  signedInBefore();
  const app = await startWithLink('credit_limit_builder');
  await settle();
  expect(inFront()).toBe('PasscodeEnter');
  await app.unlock();
  expect(inFront()).toBe('CreditLimit');
});

test('a guest who started the app with a link is taken there after signing in', async () => {
  const app = await startWithLink('credit_limit_builder');
  await settle();
  expect(inFront()).toBe(WELCOME);
  await signIn(app);
  expect(inFront()).toBe('CreditLimit');
});

test('a link that a guest could follow is not followed again after signing in', async () => {
  const app = await startWithLink('verify_email/abc');
  await settle();
  expect(inFront()).toBe('VerifyEmailScreen');
  await signIn(app);
  expect(inFront()).toBe(DASHBOARD);
});

test.each(['credit_limit_builder', { id: 'open-refer-page' }])(
  '%j waits for a customer who leaves, and is not for the next one',
  async (arrival) => {
    signedInBefore();
    const app = await startApp();
    await settle();
    await arrive(arrival);
    await act(async () => app.dispatch(clearPasscodeAndLogOut()));
    await settle();
    await signIn(app);
    expect(inFront()).toBe(DASHBOARD);
  },
);
