import { NavigationIndependentTree } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { secureStore } from '@/platform/secureStore';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { destinations } from '@/shared/navigation/destinations';
import {
  goBack,
  navigate,
  navigateSafelyFromDeepLink,
  navigationRef,
  SCENE_CHECK_INTERVAL,
} from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { logOutRequest, setActiveRouter, setTokenInfo } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { notificationOpened } from '@/state/notification';
import { fetchRetailers } from '@/state/retailer/actions';
import { render } from '@/testing/render';
import { watchLinkSagas } from './links/linkSagas';
import { watchNotificationActionSagas } from './notifications/notificationActionSagas';
import { RootRouter } from './RootRouter';

jest.mock('./lazyScreen');
jest.mock('@/platform/keyStore');

/** The path of a link, or what a notification asks for. */
type Arrival = string | { id: string; params?: object };

const LOCK = 'PasscodeEnter';
const WELCOME = 'OnboardingStack › WelcomeToVarbo';
const DASHBOARD = 'TabStack › ShopStack › Dashboard';
const PURCHASES = 'TabStack › PurchasesStack › PurchasesTabs › AllPurchases';
const ACCOUNT = 'TabStack › AccountStack';
const RETAILER = 'ECJStack › RetailerAnywhere';
const WHERE_THEY_WERE = 'PlaidStart';

/** Links and notifications, each with the screen that it opens and parameters of that screen. */
const ARRIVALS: [Arrival, string, object?][] = [
  ['verify_email/abc', 'VerifyEmailScreen', { token: 'abc' }],
  ['retailer/12?utm=mail', RETAILER, { retailerId: 12, navigatedFrom: 'TabStack' }],
  ['retailer_list?vouchers=true&title=Codes', 'RetailerResults', { vouchers: true, title: 'Codes' }],
  ['retailer_list', DASHBOARD],
  ['signup', WHERE_THEY_WERE],
  ['instore_pay_welcome', 'InstorePayWelcomeScreen'],
  ['yapily?consent=abc&user-uuid=7', 'OpenBankingConnected', { consent: 'abc', 'user-uuid': '7' }],
  ['onfido', 'OnfidoStack › OnfidoWelcomePage'],
  ['open_banking_credit_increased', 'OpenBankingCreditIncreased'],
  ['credit_limit_builder', 'CreditLimit'],
  ['ecj_education', 'EcjEducation'],
  ['open_banking_connect_account', 'OpenBankingConnectAccount'],
  [
    'open_banking_credit_not_increased?shouldTryAgain=true',
    'OpenBankingCreditNotIncreased',
    { shouldTryAgain: true },
  ],
  ['refer', 'ReferAFriend'],
  ['add_debit_card', `${ACCOUNT} › AddDebitCard`],
  ['my_account', `${ACCOUNT} › AccountHome`],
  ['varbo_card_settings', `${ACCOUNT} › VarboCard`],
  ['pay_default', `${ACCOUNT} › VarboUnlockedScreen`],
  ['app_icon', `${ACCOUNT} › ChangeAppIcon`],
  ['help', 'TabStack › HelpStack › Help'],
  ['storefront', DASHBOARD],
  ['purchases/open', PURCHASES],
  ['nowhere', WHERE_THEY_WERE],

  [
    { id: 'open-purchase-page', params: { transactionId: 7 } },
    'TabStack › PurchasesStack › PaymentDetails',
    { transactionId: '7' },
  ],
  [{ id: 'open-my-purchases-page' }, PURCHASES],
  [{ id: 'open-anywhere-page' }, RETAILER, { isVarboAnywhere: true }],
  [
    { id: 'open-retailer-page', params: { retailerId: 42 } },
    RETAILER,
    { retailerId: 42, isVarboAnywhere: false },
  ],
  [{ id: 'open-storefront-page' }, DASHBOARD],
  [{ id: 'open-refer-page' }, 'ReferAFriend'],
  [{ id: 'handle-idv-success', params: {} }, 'AllDone'],
  [{ id: 'handle-idv-success', params: { hasOutstandingTasks: true } }, `${ACCOUNT} › WhatsLeft`],
  [{ id: 'open-idv-page' }, 'OnfidoStack › OnfidoWelcomePage'],
  [
    { id: 'handle-upgrade-account', params: { defaultExposure: '600' } },
    DASHBOARD,
    { newAvailableSpend: 600 },
  ],
  [
    { id: 'handle-no-spend-increase', params: { amountToSpend: 300, shouldTryAgain: true } },
    'OpenBankingCreditNotIncreased',
    { newAvailableSpend: 300, shouldTryAgain: true },
  ],
  [
    { id: 'handle-no-spend-increase', params: { amountToSpend: '300', shouldTryAgain: 'false' } },
    'OpenBankingCreditNotIncreased',
    { newAvailableSpend: 300, shouldTryAgain: false },
  ],
  [{ id: 'open-open-banking-modal' }, DASHBOARD, { openBanking: true }],
  [{ id: 'open-payment-card-page' }, `${ACCOUNT} › UpdatedCard`],
  [{ id: 'open-varbo-card-page' }, `${ACCOUNT} › VarboCard`],
  [{ id: 'handle-card-expire' }, `${ACCOUNT} › LinkedCard`],
  [{ id: 'handle-idv-purchase-decline' }, 'DeclineNotification', { declineType: 'CompleteIDV' }],
  [
    { id: 'handle-overdue-purchase-decline', params: { overdueInstalmentsCount: 2 } },
    'DeclineNotification',
    { declineType: 'OverdueInstalment', overdueInstalmentsCount: 2 },
  ],
  [{ id: 'open-debit-card-adding-page' }, `${ACCOUNT} › AddDebitCard`],
  [
    { id: 'open-help-centre', params: { articleId: 'fees', videoTitle: 'rewards' } },
    'TabStack › HelpStack › Help',
    { openIntercomArticle: 'fees', openVideo: 'rewards' },
  ],
  [
    { id: 'open-purchase-approval-page', params: { secure3dActionId: 'A1', merchantName: 'Railwren' } },
    'VarboExpressPurchaseApprovalScreen',
    { secure3DActionId: 'A1', merchantName: 'Railwren' },
  ],
];

const toLink = (path: string) => `com.payvarbo.app://${path}`;
const linkEvents = jest.spyOn(Linking, 'addEventListener');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const anna = { customerId: 7, emailId: 'anna@example.com' };

async function start(router: ActiveRouter, customer?: typeof anna) {
  linkEvents.mockClear();
  const app = await render(
    <NavigationIndependentTree>
      <RootRouter />
    </NavigationIndependentTree>,
    {
      sagas: [watchLinkSagas, watchNotificationActionSagas],
      state: {
        auth: { customer },
        customer: { customerPlan: { idvRequired: true } },
        flags: { [BooleanFlag.ONBOARDING_OPTIMISATION]: true },
      },
    },
  );
  const enter = (next: ActiveRouter) => act(async () => app.dispatch(setActiveRouter(next)));
  await enter(router);
  const arrive = (arrival: Arrival) =>
    act(async () => {
      if (typeof arrival === 'string') {
        for (const [, follow] of linkEvents.mock.calls) follow({ url: toLink(arrival) });
      } else {
        const notification = { notificationId: '1', additionalData: { action: arrival } };
        app.dispatch(notificationOpened({ action: { type: 0 }, notification }));
      }
    });
  return {
    ...app,
    arrive,
    /** Whatever is asked of the back end begins with an action of this kind. */
    countRequests: () => app.actions.filter(({ type }) => type.endsWith('_API_REQUEST')).length,
  };
}

/** The open screens, from the root to the one in front. */
function openScreens() {
  const names: string[] = [];
  let state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state) {
    const route = state.routes[state.index];
    names.push(route?.name ?? '');
    state = route?.state as typeof state;
  }
  return names.join(' › ');
}

test.each(ARRIVALS)('in the unlocked app, %j leads to %s', async (arrival, screens, params = {}) => {
  const { arrive } = await start(ActiveRouter.APP, anna);
  await act(async () => navigate(RouteNames.PLAID_START));
  await arrive(arrival);
  expect(openScreens()).toBe(screens);
  expect(navigationRef.getCurrentRoute()?.params ?? {}).toMatchObject(params);
});

test('a link to a list of retailers has that list fetched once, from its first page on', async () => {
  const { actions, arrive } = await start(ActiveRouter.APP, anna);
  await arrive('retailer_list?vouchers=true&page=9');
  const fetches = actions.filter(({ type }) => type === fetchRetailers.start.type);
  expect(fetches).toEqual([fetchRetailers.start({ vouchers: true })]);
});

test.each<[Arrival, string]>([
  ['add_debit_card', `${ACCOUNT} › AccountHome`],
  [{ id: 'open-purchase-page', params: { transactionId: 8 } }, PURCHASES],
  [{ id: 'open-varbo-card-page' }, `${ACCOUNT} › AccountHome`],
])('the way back from %j leads to the first screen of its tab', async (arrival, screens) => {
  const { arrive } = await start(ActiveRouter.APP, anna);
  await arrive(arrival);
  await arrive(arrival);
  await act(async () => goBack());
  expect(openScreens()).toBe(screens);
});

test('a notification about another purchase replaces the purchase page in front with a new one', async () => {
  const { arrive } = await start(ActiveRouter.APP, anna);
  const open = async (transactionId: number) => {
    await arrive({ id: 'open-purchase-page', params: { transactionId } });
    return navigationRef.getCurrentRoute();
  };
  const first = await open(7);
  const second = await open(8);
  expect(second).toMatchObject({ name: 'PaymentDetails', params: { transactionId: '8' } });
  expect(second?.key).not.toBe(first?.key);
  await act(async () => goBack());
  expect(openScreens()).toBe(PURCHASES);
});

test('behind the lock links and notifications are kept for the session, and the back end gets no call', async () => {
  const { arrive, countRequests, getState } = await start(ActiveRouter.AWAITING_REAUTH);
  for (const [arrival] of ARRIVALS.filter(([name]) => name !== 'nowhere')) {
    await arrive(arrival);
    expect(openScreens()).toBe(LOCK);
    const link = await secureStore.getItem(StorageKey.LAUNCH_LINK);
    const action = getState().notification.coldStartNotification?.notification.additionalData?.action;
    expect([link, action]).toContainEqual(typeof arrival === 'string' ? toLink(arrival) : arrival);
  }
  expect(countRequests()).toBe(0);
});

test('a guest can only open links to sign up or verify an e-mail address, and the others send no request', async () => {
  const forGuests = ['signup', 'verify_email/abc'];
  const { arrive, countRequests } = await start(ActiveRouter.GUEST);
  for (const [arrival] of ARRIVALS.filter(([name]) => !forGuests.includes(String(name)))) {
    await arrive(arrival);
    expect([arrival, openScreens()]).toEqual([arrival, WELCOME]);
  }
  expect(countRequests()).toBe(0);
  await arrive('signup');
  expect(openScreens()).toBe('OnboardingStack › Sign_up');
  await arrive('verify_email/abc');
  expect(openScreens()).toBe('VerifyEmailScreen');
});

test.each([
  ['somebody who is signing up, but only once', { accessToken: 'token', expiresAt: '' }, null],
  ['somebody who is signed out, and again after the sign-in', undefined, toLink('verify_email/abc')],
])('the link that started the app opens for %s', async (_, token, leftForSession) => {
  await secureStore.setItem(StorageKey.LAUNCH_LINK, toLink('verify_email/abc'));
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(toLink('verify_email/abc'));
  const { dispatch } = await start(ActiveRouter.GUEST);
  if (token) dispatch(setTokenInfo.start(token));
  await act(async () => jest.advanceTimersByTime(SCENE_CHECK_INTERVAL));
  expect(openScreens()).toBe('VerifyEmailScreen');
  expect(await secureStore.getItem(StorageKey.LAUNCH_LINK)).toBe(leftForSession);
});

test('a link that waits behind the lock does not open for the next customer', async () => {
  const { dispatch } = await start(ActiveRouter.AWAITING_REAUTH);
  await act(async () => navigateSafelyFromDeepLink(...destinations.creditLimit));
  await act(async () => dispatch(logOutRequest()));
  await act(async () => dispatch(setActiveRouter(ActiveRouter.APP)));
  await act(async () => jest.advanceTimersByTime(SCENE_CHECK_INTERVAL));
  expect(openScreens()).toBe(DASHBOARD);
});

test('the notification of a proven identity also opens for a customer who is still signing up', async () => {
  const { arrive } = await start(ActiveRouter.GUEST, anna);
  await arrive({ id: 'handle-idv-success', params: {} });
  expect(openScreens()).toBe('OnboardingStack › AllDone');
});

test.each<[Arrival, string]>([
  ['credit_limit_builder', 'CreditLimit'],
  [{ id: 'open-anywhere-page' }, RETAILER],
])('%j waits until a passcode is chosen, but is dropped at a sign-out', async (arrival, screens) => {
  const { arrive, dispatch } = await start(ActiveRouter.APP, anna);
  const choose = async () => {
    await act(async () => navigate(RouteNames.PASSCODE_CREATE_MODAL));
    await arrive(arrival);
    await act(async () => navigate(RouteNames.PASSCODE_SUCCESS, { fromLogin: true }));
    await act(async () => jest.advanceTimersByTime(SCENE_CHECK_INTERVAL));
    expect(openScreens()).toBe('PasscodeSuccess');
  };
  const finish = async () => {
    await act(async () => navigate(RouteNames.TAB_STACK));
    await act(async () => jest.advanceTimersByTime(SCENE_CHECK_INTERVAL));
  };
  await choose();
  await finish();
  expect(openScreens()).toBe(screens);

  await choose();
  await act(async () => dispatch(logOutRequest()));
  await finish();
  expect(openScreens()).toBe(DASHBOARD);
});
