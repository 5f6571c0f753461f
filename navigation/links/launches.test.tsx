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
import { type Arrival, arrive, see, settle, signedInBefore, startApp } from './testApp';

jest.mock('../lazyScreen');
jest.mock('@/platform/keyStore');

const LOCK = 'PasscodeEnter';
const DASHBOARD = 'TabStack › ShopStack › Dashboard';
const WELCOME = 'OnboardingStack › WelcomeToVarbo';

test('the notification that started the app is followed after the unlock, and not again at the next start', async () => {
  openPush({ notificationId: '1', additionalData: { action: '|open-retailer-page|retailerId|42' } });
  signedInBefore();
  const first = await startApp();
  await see(LOCK);
  await first.unlock();
  await see('ECJStack › RetailerAnywhere');
  await first.unmount();

  const second = await startApp();
  await see(LOCK);
  await second.unlock();
  await see(DASHBOARD);
});

test('the link that started the app is followed once, after the unlock', async () => {
  signedInBefore();
  const app = await startApp('credit_limit_builder');
  await see(LOCK);
  await app.unlock();
  await see('CreditLimit');
  await act(async () => app.dispatch(setActiveRouter(ActiveRouter.AWAITING_REAUTH)));
  await see(LOCK);
  await app.unlock();
  await see(DASHBOARD);
});

test.each([
  ['credit_limit_builder', WELCOME, 'CreditLimit'],
  ['verify_email/abc', 'VerifyEmailScreen', DASHBOARD],
])('what a guest can not open of %s opens after signing in', async (link, asGuest, asCustomer) => {
  const app = await startApp(link);
  await see(asGuest);
  await settle();
  signedInBefore();
  await app.enter(renewTokenRequest.start());
  await see(asCustomer);
});

test.each<[Arrival, string]>([
  ['credit_limit_builder', 'CreditLimit'],
  [{ id: 'open-anywhere-page' }, 'ECJStack › RetailerAnywhere'],
])(
  '%j, while the app starts, waits until a customer without a passcode has one',
  async (arrival, screens) => {
    storeSession();
    await startApp();
    await arrive(arrival);
    await see('PasscodeCreateModal');
    await act(async () => navigate(RouteNames.PASSCODE_SUCCESS));
    await settle();
    await see('PasscodeSuccess');
    await act(async () => navigate(RouteNames.TAB_STACK));
    await see(screens);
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
  await see(LOCK);
  await arrive(arrival);
  await act(async () => app.dispatch(leave));
  await settle();

  secrets.set('826_benexample.comPASSCODE', '3210');
  const ben = { email: 'ben@example.com', password: 'secret', skipOtpSend: false, uiToken: '' };
  await app.enter(authenticateRequest.start(ben));
  await see(DASHBOARD);
});
