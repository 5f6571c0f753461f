import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clearJournal, fail } from '@/platform/journal';
import { watchAuthPasscodeSagas } from '@/session/passcode/passcodeSagas';
import { toast } from '@/shared/device/toast';
import { RouteNames } from '@/shared/navigation/routeNames';
import { savePasscodeRequest } from '@/state/auth/actions';
import { render } from '@/testing/render';
import { secrets, storeSession, watchNavigation } from '@/testing/session';
import { watchBackButton } from '@/testing/watchBackButton';
import { PasscodeCreateScreen } from './PasscodeCreateScreen';
import { PasscodeSuccessScreen } from './PasscodeSuccessScreen';

jest.mock('@/platform/keyStore');

const PASSCODE_KEY = '826_anna1example.comPASSCODE';
const showError = jest.spyOn(toast, 'error').mockImplementation();

beforeEach(() => {
  clearJournal();
  showError.mockClear();
  storeSession();
});

const showCreation = () =>
  render(
    <NavigationRouteContext value={{ key: 'create', name: RouteNames.PASSCODE_CREATE_MODAL }}>
      <PasscodeCreateScreen />
    </NavigationRouteContext>,
    { sagas: [watchAuthPasscodeSagas] },
  );

async function type(digits: string) {
  for (const name of digits) await fireEvent.press(screen.getByRole('button', { name }));
}

test('a passcode is saved once it has been typed twice', async () => {
  const routes = watchNavigation();
  await showCreation();
  await type('0123');
  expect(screen.getByText('Confirm passcode')).toBeVisible();
  expect(screen.queryByText('Create a passcode')).toBeNull();
  await type('0124');
  await screen.findByText('Create a passcode');
  expect(showError).toHaveBeenCalledWith('The passcodes you entered don’t match');
  expect(secrets.has(PASSCODE_KEY)).toBe(false);

  await type('01230123');
  await waitFor(() => expect(routes).toEqual([{ name: 'PasscodeSuccess', params: { fromLogin: true } }]));
  expect(secrets.get(PASSCODE_KEY)).toBe('0123');
});

test('a passcode that cannot be saved is asked for again', async () => {
  const routes = watchNavigation();
  fail('secureStore', 'setItem', new Error('full'), 2);
  await showCreation();
  for (const attempt of [1, 2]) {
    await type('01230123');
    await screen.findByText('Create a passcode');
    expect(showError).toHaveBeenNthCalledWith(attempt, 'We couldn’t save your passcode. Please try again.');
  }
  expect(routes).toEqual([]);
  await type('01230123');
  await waitFor(() => expect(routes).toHaveLength(1));
});

test('a covered passcode screen ignores the back button, and leads on only once it is in front again', async () => {
  const routes = watchNavigation();
  const pressBack = watchBackButton();
  const { navigation, leave, comeBack, until } = await showCreation();
  await leave();
  await type('01230123');
  await act(() => until(savePasscodeRequest.success));
  await act(() => new Promise(requestAnimationFrame));
  expect(await pressBack()).toBe(false);
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(routes).toEqual([]);
  await comeBack();
  await waitFor(() => expect(routes).toHaveLength(1));
});

test.each([
  { fromLogin: true, stack: 'ShopStack', route: 'Dashboard' },
  { fromLogin: false, stack: 'AccountStack', route: 'AdvancedSettingsScreen' },
])('"Done" leads to the $route that the customer came from', async ({ fromLogin, stack, route }) => {
  const { user, navigation } = await render(<PasscodeSuccessScreen />, { params: { fromLogin } });
  await user.press(screen.getByRole('button', { name: 'Done' }));
  expect(navigation.navigate).toHaveBeenCalledWith('TabStack', { screen: stack, params: { screen: route } });
});
