import { NavigationIndependentTree } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { initDD } from '@/services/logging';
import { navigate, navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { clearAppStorage, hideSplashScreen } from '@/state/app/actions';
import { setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { setSignUpCustomerId } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { RootRouter } from './RootRouter';

jest.mock('./lazyScreen');

const { APP, AWAITING_REAUTH, GUEST } = ActiveRouter;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function start(flags = {}) {
  const app = await render(
    <NavigationIndependentTree>
      <RootRouter />
    </NavigationIndependentTree>,
    { state: { flags } },
  );
  return {
    ...app,
    change: (router: ActiveRouter) => act(async () => app.dispatch(setActiveRouter(router))),
    seen: ({ type }: { type: string }) => app.actions.filter((action) => action.type === type),
  };
}

const inFront = () => navigationRef.getCurrentRoute()?.name;

test('the splash screen is hidden once a scene shows its first screen, but not for the lock screen', async () => {
  const { change, seen } = await start();
  expect(navigationRef.isReady()).toBe(false);
  await change(AWAITING_REAUTH);
  expect(inFront()).toBe(RouteNames.PASSCODE_ENTER);
  expect(seen(hideSplashScreen)).toHaveLength(0);
  await change(APP);
  expect(inFront()).toBe(RouteNames.DASHBOARD);
  expect(seen(hideSplashScreen)).toHaveLength(1);
});

test.each([
  [RouteNames.PERSONAL_DETAILS, RouteNames.WELCOME_TO_VARBO],
  [RouteNames.SIGN_IN, RouteNames.SIGN_IN],
] as const)('a sign-out during a sign-up leads from %s to %s', async (screenBefore, screenAfter) => {
  const { change, dispatch } = await start();
  await change(GUEST);
  await act(async () => dispatch(setSignUpCustomerId(7)));
  await act(async () => navigate(screenBefore));
  await act(async () => dispatch(clearAppStorage()));
  expect(inFront()).toBe(screenAfter);
});

test('an outage is shown even while the app is locked', async () => {
  const { change, seen } = await start({ [BooleanFlag.OUTAGE]: true });
  await change(AWAITING_REAUTH);
  expect(screen.getByText("We're just fixing something")).toBeVisible();
  expect(seen(hideSplashScreen)).toHaveLength(1);
});

test('each change of screen is reported, with only those parameters that analytics may have', async () => {
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  const { change } = await start();
  clearJournal();
  await change(APP);
  const go = (params: object) => act(async () => navigate(RouteNames.ADD_DEBIT_CARD_ERROR, params));
  await go({ cardNumber: '4111', variant: 'apple' });
  await go({ cardNumber: '4222' });
  const context = {
    domain: 'spend',
    feature: 'payment',
    sub_feature: 'add_debit_card',
    screen: 'add_card_error',
  };
  const events = told('analytics', 'track').filter(([name]) => name !== '$experiment_started');
  expect(events).toEqual([
    ['screen_view', context],
    ['add_card_error', { ...context, event_type: 'screen_view' }],
  ]);
  expect(told('pushNotifications', 'addTrigger')).toEqual([['screen_view', 'add_card_error']]);
  expect(told('remoteLogging', 'view')).toEqual([['Dashboard'], ['AddDebitCardErrorScreen']]);
});
