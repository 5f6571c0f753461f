import { NavigationIndependentTree } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { initMixpanel } from '@/app/services/analytics';
import { clearJournal, told } from '@/platform/journal';
import { secureStore } from '@/platform/secureStore';
import { LAUNCH_LINK_KEY } from '@/session/launchLink';
import { navigate, navigationRef } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { hideSplashScreen } from '@/state/app/actions';
import { setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { fetchRetailers } from '@/state/retailer/actions';
import { render } from '@/testing/render';
import { RootRouter } from './RootRouter';

jest.mock('./lazyScreen');
jest.mock('@/platform/keyStore');

const { APP, GUEST, AWAITING_REAUTH } = ActiveRouter;

const linkEvents = jest.spyOn(Linking, 'addEventListener');
const launchedBy = (link: string | null) => jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
beforeEach(() => {
  linkEvents.mockClear();
  launchedBy(null);
});

async function start(activeRouter?: ActiveRouter) {
  const app = await render(
    <NavigationIndependentTree>
      <RootRouter />
    </NavigationIndependentTree>,
  );
  const change = (router: ActiveRouter) => act(async () => app.dispatch(setActiveRouter(router)));
  if (activeRouter) await change(activeRouter);
  const count = ({ type }: { type: string }) => app.actions.filter((action) => action.type === type).length;
  return { ...app, change, count };
}

const follow = (path: string) =>
  act(async () => {
    for (const [, listener] of linkEvents.mock.calls) listener({ url: `com.payvarbo.app://${path}` });
  });
/** The open screens, from the root to the one in front. */
function open() {
  const names: string[] = [];
  let state = navigationRef.getRootState();
  while (state) {
    const route = state.routes[state.index];
    names.push(route?.name ?? '');
    state = route?.state as typeof state;
  }
  return names.join(' › ');
}
const inFront = () => navigationRef.getCurrentRoute();

test('the splash screen goes once there is a scene, but not before the lock', async () => {
  const { change, count } = await start();
  expect(navigationRef.isReady()).toBe(false);
  await change(AWAITING_REAUTH);
  expect(inFront()?.name).toBe(RouteNames.PASSCODE_ENTER);
  expect(count(hideSplashScreen)).toBe(0);
  await change(APP);
  expect(inFront()?.name).toBe(RouteNames.DASHBOARD);
  expect(count(hideSplashScreen)).toBe(1);
});

test.each([
  ['retailer/42?utm=mail', 'ECJStack › RetailerAnywhere', { retailerId: '42', navigatedFrom: 'TabStack' }],
  ['storefront', 'TabStack › ShopStack › Dashboard', undefined],
  ['purchases/open', 'TabStack › PurchasesStack › PurchasesTabs › AllPurchases', { tabState: 'open' }],
  ['help', 'TabStack › HelpStack › Help', undefined],
  ['pay_default', 'TabStack › AccountStack › VarboUnlockedScreen', undefined],
  ['verify_email/a%2Fb', 'VerifyEmailScreen', { token: 'a/b' }],
  ['retailer_list', 'TabStack › ShopStack › Dashboard', undefined],
  ['retailer/42abc', 'TabStack › ShopStack › Dashboard', undefined],
  ['nowhere', 'TabStack › ShopStack › Dashboard', undefined],
])('a customer follows %s', async (path, screens, params) => {
  await start(APP);
  await follow(path);
  expect(open()).toBe(screens);
  expect(inFront()?.params).toEqual(params);
});

test('a link into My Account leaves its first screen beneath', async () => {
  await start(APP);
  await follow('add_debit_card');
  await act(async () => navigationRef.goBack());
  expect(open()).toBe('TabStack › AccountStack › AccountHome');
});

test('only a customer who is in has a list of retailers fetched, once for each link', async () => {
  const { change, actions, count } = await start(GUEST);
  await follow('retailer_list?vouchers=true&title=Codes');
  await change(AWAITING_REAUTH);
  await follow('retailer_list?vouchers=true&title=Codes');
  expect(count(fetchRetailers.start)).toBe(0);
  expect(await secureStore.getItem(LAUNCH_LINK_KEY)).toBe(
    'com.payvarbo.app://retailer_list?vouchers=true&title=Codes',
  );

  await change(APP);
  await follow('retailer_list?vouchers=true&title=Codes');
  expect(actions.filter(({ type }) => type === fetchRetailers.start.type)).toEqual([
    fetchRetailers.start({ vouchers: true }),
  ]);
  expect(inFront()).toMatchObject({
    name: RouteNames.RETAILER_RESULTS,
    params: { vouchers: true, title: 'Codes', deeplink: 'retailer_list?vouchers=true&title=Codes' },
  });
});

test.each([
  ['a guest starts the app with a link to sign-up', GUEST, RouteNames.SIGN_UP],
  ['a customer stays in the app, and the session follows the link', APP, RouteNames.DASHBOARD],
])('%s', async (_, router, screen) => {
  launchedBy('com.payvarbo.app://signup?inviteCode=AB12');
  const { change } = await start(router);
  expect(inFront()?.name).toBe(screen);
  // It leads there once, not again after each sign-out.
  await change(AWAITING_REAUTH);
  await change(GUEST);
  expect(inFront()?.name).toBe(RouteNames.WELCOME_TO_VARBO);
});

test('a link that comes while a scene is being built is followed in it', async () => {
  const { change } = await start();
  await follow('credit_limit_builder');
  await change(APP);
  expect(inFront()?.name).toBe(RouteNames.CREDIT_LIMIT);
});

test('each change of screen is reported, with the parameters that may be told', async () => {
  await initMixpanel(undefined, 'token');
  await start(APP);
  clearJournal();
  const go = (params: object) => act(async () => navigate(RouteNames.ADD_DEBIT_CARD_ERROR, params));
  await go({ cardNumber: '4111', variant: 'apple' });
  await go({ cardNumber: '4222' });
  const context = {
    domain: 'spend',
    feature: 'payment',
    sub_feature: 'add_debit_card',
    screen: 'add_card_error',
  };
  expect(told('analytics', 'track')).toEqual([
    ['screen_view', context],
    ['add_card_error', { ...context, event_type: 'screen_view' }],
  ]);
  expect(told('pushNotifications', 'addTrigger')).toEqual([['screen_view', 'add_card_error']]);
});
