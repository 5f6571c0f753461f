import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { destinations } from '@/shared/navigation/destinations';
import { render } from '@/testing/render';
import type { HeaderNavigation } from './headerTypes';
import { NavHeader } from './NavHeader';
import { TitleNavHeader } from './TitleNavHeader';

const makeNavigation = (given: Partial<HeaderNavigation> = {}) => ({
  canGoBack: () => true,
  goBack: jest.fn(),
  navigate: jest.fn(),
  getState: () => ({ routeNames: ['Dashboard', 'Categories'] }),
  getParent: () => undefined,
  ...given,
});
const back = () => screen.queryByRole('button', { name: 'Back' });
const logo = () => screen.getByRole('button', { name: 'Varbo logo' });

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(clearJournal);

test.each([
  ['SignIn', {}, 'sign_in', { domain: null, feature: null, sub_feature: null }],
  ['SnoozeScreen', { domain: 'other' }, 'view_agreement_snooze', { domain: 'spend', sub_feature: 'snooze' }],
  [
    'AddDebitCard',
    { domain: 'spend', feature: 'purchase' },
    'add_debit_card_details',
    { domain: 'spend', feature: 'purchase' },
  ],
])('going back from %s is reported under its screen name', async (name, params, screenName, context) => {
  const navigation = makeNavigation();
  const { user } = await render(<NavHeader navigation={navigation} route={{ name, params }} />);
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.goBack).toHaveBeenCalled();
  expect(told('analytics', 'track')).toEqual([
    [
      `${screenName}_back`,
      expect.objectContaining({ screen_name: screenName, event_type: 'button_tap', ...context }),
    ],
  ]);
});

test('right after the customer has come back to a screen, its back button ignores a tap', async () => {
  jest.useFakeTimers();
  const navigation = makeNavigation();
  const { user, leave, comeBack } = await render(<NavHeader navigation={navigation} />);
  const aMoment = () => act(async () => jest.advanceTimersByTime(500));
  await leave();
  await aMoment();
  await comeBack();
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.goBack).not.toHaveBeenCalled();
  await aMoment();
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('going back from a screen without an analytics name is reported as a plain tap', async () => {
  const onBack = jest.fn();
  const { user } = await render(<TitleNavHeader onBack={onBack} route={{ name: 'PasscodeEnter' }} />);
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalled();
  expect(told('analytics', 'track')).toEqual([
    ['button_clicked', expect.objectContaining({ buttonType: 'icon' })],
  ]);
});

test('the back button is there only where it leads somewhere', async () => {
  const canGoBack = jest.fn(() => false);
  const stuck = makeNavigation({ canGoBack });
  const { rerender } = await render(<NavHeader navigation={stuck} />);
  expect(back()).toBeNull();
  canGoBack.mockReturnValueOnce(true);
  await rerender(<NavHeader navigation={stuck} />);
  expect(back()).not.toBeNull();
  await rerender(<NavHeader navigation={makeNavigation()} onBack={jest.fn()} right="close" />);
  expect(back()).toBeNull();
  await rerender(
    <NavHeader navigation={makeNavigation()} route={{ name: 'SignIn', params: { left: 'none' } }} />,
  );
  expect(back()).toBeNull();
  await rerender(<NavHeader navigation={stuck} onBack={jest.fn()} />);
  expect(back()).not.toBeNull();
});

test("options in the route's parameters win over those of the header", async () => {
  const params = { title: 'Mine', right: <Text>Help</Text> };
  await render(<TitleNavHeader title="Theirs" right="close" route={{ name: 'Help', params }} />);
  expect(screen.getByText('Mine')).toBeTruthy();
  expect(screen.getByText('Help')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

test('the logo leads to the dashboard, except on the dashboard and where no navigator has that route', async () => {
  const navigation = makeNavigation();
  const { user, rerender } = await render(
    <TitleNavHeader logo navigation={navigation} route={{ name: 'Dashboard' }} />,
  );
  expect(logo()).toBeDisabled();
  await rerender(<TitleNavHeader logo navigation={navigation} route={{ name: 'Categories' }} />);
  await user.press(logo());
  expect(navigation.navigate).toHaveBeenLastCalledWith('Dashboard');
  await rerender(<NavHeader logo navigation={navigation} />);
  await user.press(logo());
  expect(navigation.navigate).toHaveBeenLastCalledWith(...destinations.dashboard());
  const outside = makeNavigation({ getState: () => ({ routeNames: ['VerifyDeviceOtp'] }) });
  await rerender(<NavHeader logo navigation={outside} />);
  expect(logo()).toBeDisabled();
});
