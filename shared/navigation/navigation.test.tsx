import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  canGoBack,
  goBack,
  navigate,
  navigateSafelyFromDeepLink,
  navigateWhileEnsuringFreshParams,
  navigationRef,
} from './navigation';
import { type RouteName, RouteNames } from './routeNames';

const { ONBOARDING_STACK, TAB_STACK, PASSCODE_ENTER, PASSCODE_CREATE_MODAL, SIGN_UP, HELP } = RouteNames;
const Stack = createStackNavigator();

function Screen({ route }: { route: { name: string; params?: object } }) {
  return <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>;
}

function App({ routes }: { routes: RouteName[] }) {
  return (
    <NavigationContainer ref={navigationRef}>
      {routes.length > 0 && (
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          {routes.map((name) => (
            <Stack.Screen key={name} name={name} component={Screen} />
          ))}
        </Stack.Navigator>
      )}
    </NavigationContainer>
  );
}

const settle = (milliseconds = 0) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('code outside the screens can navigate forward and back', async () => {
  navigate(HELP);
  expect(canGoBack()).toBe(false);
  goBack();

  await render(<App routes={[TAB_STACK, HELP]} />);
  await act(async () => navigate(HELP, { openVideo: 'fees' }));
  expect(screen.getByText('Help {"openVideo":"fees"}')).toBeTruthy();
  expect(canGoBack()).toBe(true);
  await act(async () => goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe(TAB_STACK);
});

test('navigating to the screen in front builds it again with the new params', async () => {
  await render(<App routes={[TAB_STACK, HELP]} />);
  await act(async () => navigateWhileEnsuringFreshParams(HELP, { openVideo: 'first' }));
  const first = navigationRef.getCurrentRoute();
  await act(async () => navigateWhileEnsuringFreshParams(HELP, { openVideo: 'second' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: HELP, params: { openVideo: 'second' } });
  expect(navigationRef.getCurrentRoute()?.key).not.toBe(first?.key);
  await act(async () => goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe(TAB_STACK);
});

test('a link waits during the onboarding and behind the lock, until the customer is in', async () => {
  navigateSafelyFromDeepLink(HELP, { openVideo: 'fees' });
  const { rerender } = await render(<App routes={[]} />);
  for (const first of [ONBOARDING_STACK, PASSCODE_ENTER]) {
    await rerender(<App routes={[first, HELP]} />);
    await settle(1000);
    expect(navigationRef.getCurrentRoute()?.name).toBe(first);
  }
  await rerender(<App routes={[TAB_STACK, HELP]} />);
  await settle(250);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: HELP, params: { openVideo: 'fees' } });
});

test('a link waits while the customer is choosing a passcode', async () => {
  await render(<App routes={[TAB_STACK, PASSCODE_CREATE_MODAL, HELP]} />);
  await act(async () => navigateSafelyFromDeepLink(PASSCODE_CREATE_MODAL));
  await act(async () => navigateSafelyFromDeepLink(HELP));
  await settle(1000);
  expect(navigationRef.getCurrentRoute()?.name).toBe(PASSCODE_CREATE_MODAL);
  await act(async () => goBack());
  await settle(250);
  expect(navigationRef.getCurrentRoute()?.name).toBe(HELP);
});

test('a link to sign-up opens as soon as the onboarding scene is there', async () => {
  navigateSafelyFromDeepLink(SIGN_UP);
  await render(<App routes={[ONBOARDING_STACK, SIGN_UP]} />);
  await settle(250);
  expect(navigationRef.getCurrentRoute()?.name).toBe(SIGN_UP);
});
