import {
  CommonActions,
  NavigationContainer,
  NavigationIndependentTree,
  StackActions,
} from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { destinations } from '@/shared/navigation/destinations';
import { goBack, navigate, navigationRef } from '@/shared/navigation/navigation';
import { navigatorRoutes } from '@/shared/navigation/navigatorRoutes';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PlainRoute, Target } from '@/shared/navigation/routeParams';
import { showOutcome } from '@/shared/navigation/showOutcome';
import { setStorefrontStore } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { RootNavigator } from './RootNavigator';
import { rootRoutes as allRootRoutes } from './rootRoutes';
import { Scene } from './scene';

jest.mock('./lazyScreen');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const renderScene = (scene: ComponentProps<typeof RootNavigator>['scene']) =>
  render(
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <RootNavigator scene={scene} />
      </NavigationContainer>
    </NavigationIndependentTree>,
  );

const go = (...target: Target) => act(async () => navigate(...target));
const inFront = () => navigationRef.getCurrentRoute();
const rootRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const {
  TAB_STACK,
  ONBOARDING_STACK,
  PASSCODE_ENTER,
  CREDIT_LIMIT,
  OPEN_BANKING_CREDIT_INCREASED: INCREASED,
  VARBO_EXPRESS_PURCHASE_APPROVAL: APPROVAL,
} = RouteNames;

test.each([
  ['lock', Scene.AWAITING_REAUTH, PASSCODE_ENTER, [ONBOARDING_STACK, TAB_STACK, CREDIT_LIMIT, APPROVAL]],
  ['onboarding', Scene.ONBOARDING, ONBOARDING_STACK, [PASSCODE_ENTER, TAB_STACK, CREDIT_LIMIT, APPROVAL]],
  ['app', Scene.APP, TAB_STACK, [PASSCODE_ENTER, ONBOARDING_STACK]],
])('the %s scene can only open its own screens', async (_, scene, first, elsewhere) => {
  jest.spyOn(console, 'error').mockImplementation();
  await renderScene(scene);
  expect(rootRoutes()).toEqual([first]);
  for (const name of navigationRef.getRootState()?.routeNames ?? []) {
    await go(name as PlainRoute);
    expect(rootRoutes()?.at(-1)).toBe(name);
  }
  await go(first);
  for (const name of elsewhere) await go(name as PlainRoute);
  expect(rootRoutes()).toEqual([first]);
});

test('going back from the outcome of an application leads to the sign-in, then to the welcome', async () => {
  await renderScene(Scene.ONBOARDING);
  for (const step of [RouteNames.SIGN_UP, RouteNames.PERSONAL_DETAILS, RouteNames.ACCOUNT_SETUP] as const)
    await go(step);
  await go(RouteNames.VERIFY_DEVICE_OTP, { email: 'sam@example.com' });
  await act(async () => showOutcome(RouteNames.INELIGIBLE));
  const seen = [];
  for (const _step of ['outcome', 'sign-in', 'welcome']) {
    seen.push(inFront()?.name);
    await act(async () => goBack());
  }
  expect(seen).toEqual([RouteNames.INELIGIBLE, RouteNames.SIGN_IN, RouteNames.WELCOME_TO_VARBO]);
});

/** Waits until a pressed tab has opened, which takes one frame. */
const nextFrame = () => act(async () => jest.advanceTimersByTime(50));

test('every route in use belongs to a navigator', () => {
  const inScenes = Object.values(allRootRoutes).flatMap((routes) => routes.map(({ name }) => name));
  const held = new Set<string>([...inScenes, ...Object.values(navigatorRoutes).flat()]);
  // No navigator has the first three; the last one is for test builds.
  const { SETTINGS, VARBO_ANYWHERE, WHY_VARBO, PLAYGROUND, ...used } = RouteNames;
  expect(Object.values(used).filter((name) => !held.has(name))).toEqual([]);
});

test('navigating to a mounted screen without parameters returns to it as it was left', async () => {
  const { user } = await renderScene(Scene.APP);
  await user.press(screen.getByTestId('account-tab-button'));
  await nextFrame();
  await go(RouteNames.ADD_DEBIT_CARD, { variant: 'first' });
  const card = inFront();
  await go(CREDIT_LIMIT);
  await go(RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE });

  await go(RouteNames.ADD_DEBIT_CARD);
  expect(inFront()).toEqual(card);
  expect(rootRoutes()).toEqual([TAB_STACK]);
  await act(async () => goBack());
  expect(inFront()?.name).toBe(RouteNames.ACCOUNT_HOME);
});

test.each([
  [destinations.purchases, RouteNames.ALL_PURCHASES],
  [destinations.varboCard, RouteNames.VARBO_CARD],
])('following the same link a second time leads to its screen again', async (destination, route) => {
  const { user } = await renderScene(Scene.APP);
  for (const _time of ['first', 'second']) {
    await go(...destination);
    expect(inFront()?.name).toBe(route);
    await user.press(screen.getByTestId('help-tab-button'));
    await nextFrame();
  }
});

test('navigating to a mounted screen with new parameters updates it, while a push mounts another copy', async () => {
  await renderScene(Scene.APP);
  await go(INCREASED, { newAvailableSpend: 1 });
  await go(CREDIT_LIMIT);
  await go(INCREASED, { newAvailableSpend: 2 });
  expect(rootRoutes()).toEqual([TAB_STACK, INCREASED]);
  expect(inFront()?.params).toEqual({ newAvailableSpend: 2 });

  await act(async () => navigationRef.dispatch(StackActions.push(INCREASED, { newAvailableSpend: 3 })));
  expect(rootRoutes()).toEqual([TAB_STACK, INCREASED, INCREASED]);
});

test('a double tap opens only one more copy of a mounted screen', async () => {
  await renderScene(Scene.APP);
  await go(INCREASED);
  await go(CREDIT_LIMIT);
  const open = CommonActions.navigate(INCREASED, { newAvailableSpend: 2 }, { pop: false });
  for (const _tap of ['first', 'second']) await act(async () => navigationRef.dispatch(open));
  expect(rootRoutes()).toEqual([TAB_STACK, INCREASED, CREDIT_LIMIT, INCREASED]);
});

const list: Target = [RouteNames.RETAILER_RESULTS, { categoryName: 'Fashion' }];
const shop: Target = [
  RouteNames.ECJ_STACK,
  { screen: RouteNames.RETAILER_ANYWHERE, params: { retailerId: 7 } },
];

test.each([
  ['shop', list, destinations.retailer('8')],
  ['list', shop, destinations.retailers({ vouchers: true })],
])(
  'a %s opened from a link switches the storefront to online, and going back switches it to in-store again',
  async (_, mine, linked) => {
    const { getState, dispatch } = await renderScene(Scene.APP);
    const store = () => getState().customer.storefrontStore;
    await act(async () => dispatch(setStorefrontStore('instore')));
    await go(...mine);
    expect(store()).toBe('instore');
    await go(...(linked as Target));
    expect(store()).toBe('online');
    await act(async () => goBack());
    expect(store()).toBe('instore');
  },
);

test('My Account opens on its first screen each time, the other tabs as they were left', async () => {
  const { user } = await renderScene(Scene.APP);
  const openTab = async (name: string) => {
    await user.press(screen.getByTestId(`${name}-tab-button`));
    await nextFrame();
  };
  await openTab('purchases');
  await go(RouteNames.PAYMENT_DETAILS, { transactionId: '7' });
  await go(TAB_STACK, {
    screen: RouteNames.ACCOUNT_STACK,
    params: { screen: RouteNames.ADD_DEBIT_CARD, initial: false },
  });
  await go(CREDIT_LIMIT);
  await act(async () => goBack());
  expect(inFront()?.name).toBe(RouteNames.ADD_DEBIT_CARD);
  await openTab('purchases');
  expect(inFront()?.name).toBe(RouteNames.PAYMENT_DETAILS);
  await openTab('account');
  expect(inFront()?.name).toBe(RouteNames.ACCOUNT_HOME);
});

test('a double tap that closes a page does not also open a tab beneath it', async () => {
  const { user } = await renderScene(Scene.APP);
  const settle = () => act(async () => jest.advanceTimersByTime(500));
  const press = async () => {
    await user.press(screen.getByTestId('help-tab-button'));
    await nextFrame();
    return inFront()?.name;
  };
  await go(CREDIT_LIMIT);
  await settle();
  await act(async () => goBack());
  expect(await press()).toBe(RouteNames.DASHBOARD);
  await settle();
  expect(await press()).toBe(RouteNames.HELP);
});

test('a double tap on Back closes one page, even if that has only just opened', async () => {
  const { user } = await renderScene(Scene.APP);
  await go(CREDIT_LIMIT);
  await act(async () => jest.advanceTimersByTime(1000));
  await go(RouteNames.CATEGORIES);
  for (const _tap of ['first', 'second']) await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(inFront()?.name).toBe(CREDIT_LIMIT);
});
