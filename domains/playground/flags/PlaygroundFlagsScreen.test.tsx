import { screen, within } from '@testing-library/react-native';
import { BooleanFlag, NumericFlag } from '@/services/flags/flagKeys';
import { generateFlagSelector } from '@/state/flags/selectors';
import { render } from '@/testing/render';
import { PlaygroundFlagsScreen } from './PlaygroundFlagsScreen';

const warnTimeout = NumericFlag.MOBILE_LOADING_OVERLAY_WARN_TIMEOUT;
const flags = { [warnTimeout]: 5000, [BooleanFlag.PASSCODE]: false };
const rowOf = (flag: string) => within(screen.getByTestId(`flag-${flag}`));

test("flags are found by any part of their key, and a developer's value holds until the mocks are off", async () => {
  const { user, getState } = await render(<PlaygroundFlagsScreen />, { state: { flags } });
  const mocks = screen.getByRole('switch', { name: 'Enable mocks' });
  expect(rowOf(warnTimeout).getByText('5000')).toBeOnTheScreen();

  await user.press(mocks);
  await user.type(screen.getByLabelText('Search toggles'), 'WARN-time');
  expect(screen.queryByTestId(`flag-${BooleanFlag.PASSCODE}`)).toBeNull();
  await user.press(screen.getByRole('switch', { name: `${warnTimeout}:`, checked: true }));
  expect(generateFlagSelector(warnTimeout)(getState())).toBe(false);

  await user.type(screen.getByLabelText('Search toggles'), 'x');
  expect(screen.getByRole('status')).toHaveTextContent(
    'LD toggle "WARN-timex" not found. Try another search.',
  );
  await user.clear(screen.getByLabelText('Search toggles'));
  await user.press(mocks);
  expect(rowOf(warnTimeout).getByText('5000')).toBeOnTheScreen();
});
