import { act } from '@testing-library/react-native';
import { openPush } from '@/platform/pushNotifications';
import { secrets, storeSession } from '@/session/testSession';
import { navigate } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import {
  authenticateRequest,
  clearPasscodeAndLogOut,
  renewTokenRequest,
  setActiveRouter,
} from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { arrive, inFront, settle, signedInBefore, startApp } from './testApp';

jest.mock('../lazyScreen');
jest.mock('@/platform/keyStore');

const DASHBOARD = 'TabStack › ShopStack › Dashboard';
const WELCOME = 'OnboardingStack › WelcomeToVarbo';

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
  const app = await startApp('credit_limit_builder');
  await settle();
  expect(inFront()).toBe('PasscodeEnter');
  await app.unlock();
  expect(inFront()).toBe('CreditLimit');
});

test('a guest who started the app with a link is taken there after signing in', async () => {
  const app = await startApp('credit_limit_builder');
  await settle();
  expect(inFront()).toBe(WELCOME);
  await signIn(app);
  expect(inFront()).toBe('CreditLimit');
});

test('a link that a guest could follow is not followed again after signing in', async () => {
  const app = await startApp('verify_email/abc');
  await settle();
  expect(inFront()).toBe('VerifyEmailScreen');
  await signIn(app);
  expect(inFront()).toBe(DASHBOARD);
});

test.each(['credit_limit_builder', { id: 'open-anywhere-page' }])(
  '%j comes while a session without a passcode is restored, and waits until one is chosen',
  async (arrival) => {
    storeSession();
    await startApp();
    await arrive(arrival);
    await settle();
    expect(inFront()).toBe('PasscodeCreateModal');
    await act(async () => navigate(RouteNames.PASSCODE_SUCCESS));
    await settle();
    expect(inFront()).toBe('PasscodeSuccess');
    await act(async () => navigate(RouteNames.TAB_STACK));
    await settle();
    expect(inFront()).toBe(typeof arrival === 'string' ? 'CreditLimit' : 'ECJStack › RetailerAnywhere');
  },
);

test.each([
  ['credit_limit_builder', clearPasscodeAndLogOut()],
  [{ id: 'open-refer-page' }, clearPasscodeAndLogOut()],
  // So it ends when the back end can't be reached: the session stays on the device.
  ['credit_limit_builder', setActiveRouter(ActiveRouter.GUEST)],
  [{ id: 'open-refer-page' }, setActiveRouter(ActiveRouter.GUEST)],
])('%j waits for the customer who leaves with %j, not for the next one', async (arrival, leave) => {
  signedInBefore();
  const app = await startApp();
  await settle();
  await arrive(arrival);
  await act(async () => app.dispatch(leave));
  await settle();

  secrets.set('826_benexample.comPASSCODE', '3210');
  const ben = { email: 'ben@example.com', password: 'secret', skipOtpSend: false, uiToken: '' };
  await act(async () => app.dispatch(authenticateRequest.start(ben)));
  await settle();
  expect(inFront()).toBe(DASHBOARD);
});
