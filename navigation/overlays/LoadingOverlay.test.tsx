import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { NumericFlag } from '@/services/flags/flagKeys';
import { initDD } from '@/services/logging';
import { navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { deactivateAccount } from '@/state/customer/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { LoadingOverlay } from './LoadingOverlay';

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'a', name: RouteNames.SIGN_IN });
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
});
afterEach(() => jest.useRealTimers());

const state = { flags: { [NumericFlag.MOBILE_LOADING_OVERLAY_WARN_TIMEOUT]: 10_000 } };

const warnings = () => told('remoteLogging', 'warn').map(([text]) => text);

test('a loader that stays too long is reported once, with its screen', async () => {
  const { dispatch } = await render(<LoadingOverlay />, { state });
  const load = (isOn: boolean, time: number) =>
    act(async () => {
      dispatch(globalLoaderRequest(isOn));
      jest.advanceTimersByTime(time);
    });
  await load(true, 9_000);
  expect(screen.getByTestId('loading-overlay')).toBeVisible();
  await load(false, 9_000);
  expect(screen.queryByTestId('loading-overlay')).toBeNull();
  expect(warnings()).toEqual([]);

  await load(true, 0);
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(warnings()).toEqual(['Loading overlay shown for more than 10000ms on screen SignIn']);
});

test('nothing beneath a loader can be reached, and the back button does nothing', async () => {
  const pressBack = watchBackButton();
  const { dispatch } = await render(
    <LoadingOverlay>
      <Text>Pay</Text>
    </LoadingOverlay>,
  );
  await act(async () => dispatch(globalLoaderRequest(true)));
  expect(screen.queryByText('Pay')).toBeNull();
  expect(await pressBack()).toBe(true);
  await act(async () => dispatch(globalLoaderRequest(false)));
  expect(screen.getByText('Pay')).toBeOnTheScreen();
  expect(await pressBack()).toBe(false);
});

test('a loader covers the screen during a deactivation, and is not reported however long that takes', async () => {
  const { dispatch } = await render(<LoadingOverlay />, { state });
  await act(async () => dispatch(deactivateAccount.start()));
  await act(async () => jest.advanceTimersByTime(30_000));
  expect(screen.getByTestId('loading-overlay')).toBeVisible();
  expect(warnings()).toEqual([]);
});
