import { NavigationContainer, NavigationIndependentTree, StackActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { goBack, navigate, navigationRef } from '@/shared/navigation/navigation';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { render } from '@/testing/render';
import { RootNavigator } from './RootNavigator';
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

const go = (route: RouteName, params?: object) => act(async () => navigate(route, params));
const inFront = () => navigationRef.getCurrentRoute();
const rootRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const {
  TAB_STACK,
  ONBOARDING_STACK,
  PASSCODE_ENTER,
  CREDIT_LIMIT,
  REFER_A_FRIEND,
  VARBO_EXPRESS_PURCHASE_APPROVAL: APPROVAL,
} = RouteNames;

test.each([
  ['the lock', Scene.AWAITING_REAUTH, PASSCODE_ENTER, [ONBOARDING_STACK, TAB_STACK, CREDIT_LIMIT, APPROVAL]],
  ['a guest', Scene.ONBOARDING, ONBOARDING_STACK, [PASSCODE_ENTER, TAB_STACK, CREDIT_LIMIT, APPROVAL]],
  ['a customer', Scene.APP, TAB_STACK, [PASSCODE_ENTER, ONBOARDING_STACK]],
])('%s can open each screen of the scene, and none of another', async (_, scene, first, elsewhere) => {
  jest.spyOn(console, 'error').mockImplementation();
  await renderScene(scene);
  expect(rootRoutes()).toEqual([first]);
  for (const name of navigationRef.getRootState()?.routeNames ?? []) {
    await go(name as RouteName);
    expect(rootRoutes()?.at(-1)).toBe(name);
  }
  await go(first);
  for (const name of elsewhere) await go(name);
  expect(rootRoutes()).toEqual([first]);
});

test('going to a mounted screen by its name returns to it as it was left', async () => {
  const { user } = await renderScene(Scene.APP);
  await user.press(screen.getByTestId('purchases-tab-button'));
  await go(RouteNames.PAYMENT_DETAILS, { transactionId: 7 });
  const details = inFront();
  await go(CREDIT_LIMIT);
  await go(RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE });

  await go(RouteNames.PAYMENT_DETAILS);
  expect(inFront()).toEqual(details);
  expect(rootRoutes()).toEqual([TAB_STACK]);
  await act(async () => goBack());
  expect(inFront()?.name).toBe(RouteNames.ALL_PURCHASES);
});

test('with new parameters the mounted screen shows those, and a push mounts another one', async () => {
  await renderScene(Scene.APP);
  await go(REFER_A_FRIEND, { visit: 1 });
  await go(CREDIT_LIMIT);
  await go(REFER_A_FRIEND, { visit: 2 });
  expect(rootRoutes()).toEqual([TAB_STACK, REFER_A_FRIEND]);
  expect(screen.getByText('2')).toBeVisible();

  await act(async () => navigationRef.dispatch(StackActions.push(REFER_A_FRIEND, { visit: 3 })));
  expect(rootRoutes()).toEqual([TAB_STACK, REFER_A_FRIEND, REFER_A_FRIEND]);
});

test('My Account opens on its first screen each time, the other tabs as they were left', async () => {
  const { user } = await renderScene(Scene.APP);
  const openTab = (name: string) => user.press(screen.getByTestId(`${name}-tab-button`));
  await openTab('purchases');
  await go(RouteNames.PAYMENT_DETAILS);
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
