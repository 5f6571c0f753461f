import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { clearJournal, told } from '@/platform/journal';
import { initDD } from '@/services/logging';
import { render } from '@/testing/render';
import { StyledText } from '../../text/StyledText';
import { ToolTip } from './ToolTip';

// Silences the warnings that the target can't be measured: tests lay nothing out.
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

const limit = (disable = false) => (
  <ToolTip label="credit-limit" title="Your limit" text="You can raise it" disable={disable}>
    <StyledText>£240.00</StyledText>
  </ToolTip>
);

beforeEach(() => AsyncStorage.clear());

test('a hint does not show again once its screen has been left, not even after a restart', async () => {
  const { leave, unmount } = await render(limit());
  expect(await screen.findByText('You can raise it')).toBeOnTheScreen();
  await leave();
  expect(screen.queryByText('You can raise it')).toBeNull();
  await waitFor(async () => expect(await AsyncStorage.getItem('seenToolTips')).toBe('{"credit-limit":true}'));

  await unmount();
  await render(limit());
  await act(async () => {});
  expect(screen.queryByText('You can raise it')).toBeNull();
});

test('a hint that was disabled for a while comes back, and goes for good when it is tapped', async () => {
  const { rerender, user } = await render(limit());
  expect(await screen.findByText('Your limit')).toBeOnTheScreen();
  await rerender(limit(true));
  expect(screen.queryByText('Your limit')).toBeNull();
  await rerender(limit());
  await user.press(screen.getByText('Your limit'));
  expect(screen.queryByText('Your limit')).toBeNull();
  expect(screen.getByText('£240.00')).toBeOnTheScreen();
});

test('hints show even if the device cannot read which of them have been seen', async () => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
  await AsyncStorage.setItem('seenToolTips', 'not JSON');
  await render(limit());
  expect(await screen.findByText('Your limit')).toBeOnTheScreen();
  expect(told('remoteLogging', 'warn')).toEqual([
    [expect.stringContaining('getAsyncSeenToolTips error'), expect.anything()],
  ]);
});
