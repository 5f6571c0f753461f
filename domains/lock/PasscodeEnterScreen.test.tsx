import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createIntl } from 'react-intl';
import { AccessibilityInfo } from 'react-native';
import { callConfig } from '@/i18n/callConfig';
import { biometrics } from '@/platform/biometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { watchAuthPasscodeSagas } from '@/session/passcode/passcodeSagas';
import { watchAuthRenewTokenSagas } from '@/session/renewTokenSagas';
import { toast } from '@/shared/device/toast';
import { hideSplashScreen } from '@/state/app/actions';
import { clearPasscodeAndLogOut, logOutRequest, renewTokenRequest } from '@/state/auth/actions';
import { Lock } from '@/state/auth/types';
import { fetchBiometricsSettings } from '@/state/settings/actions';
import { type BiometricsSettings, SecureAction } from '@/state/settings/types';
import { render } from '@/testing/render';
import { RENEWAL, storeSession } from '@/testing/session';
import { PasscodeEnterScreen } from './PasscodeEnterScreen';

jest.mock('@/platform/keyStore');

const UNGUARDED: BiometricsSettings = {
  isResolved: true,
  isAvailable: true,
  type: BiometricType.FACIAL_RECOGNITION,
  secureActions: [],
};
const GUARDED = { ...UNGUARDED, secureActions: [SecureAction.LOGIN] };
const REFUSED = { success: false, error: 'user_cancel' };

const authenticate = jest.spyOn(biometrics, 'authenticate');
const showError = jest.spyOn(toast, 'error').mockImplementation();

beforeAll(() => {
  callConfig.intl = createIntl({ locale: 'en' });
});

beforeEach(() => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  authenticate.mockReset();
  showError.mockClear();
});

type Given = Parameters<typeof render>[1];

async function showLock(settings: BiometricsSettings, lock: Lock = Lock.PASSCODE, given: Given = {}) {
  const app = await render(<PasscodeEnterScreen />, {
    sagas: [watchAuthPasscodeSagas],
    state: { settings: { biometrics: settings }, auth: { lock } },
    ...given,
  });
  const did = ({ type }: { type: string }) => app.actions.some((action) => action.type === type);
  const press = (name: string) => app.user.press(screen.getByRole('button', { name }));
  return {
    ...app,
    press,
    /** Types as a screen reader does, which presses the keys without touching them. */
    async type(digits: string) {
      for (const name of digits) await fireEvent.press(screen.getByRole('button', { name }));
    },
    did,
    until: (action: { type: string }) => waitFor(() => expect(did(action)).toBe(true)),
  };
}

test('the right passcode opens the app, after wrong ones too', async () => {
  const { press, type, did, until } = await showLock(UNGUARDED);
  expect(did(hideSplashScreen)).toBe(true);
  expect(authenticate).not.toHaveBeenCalled();

  await type('1234');
  expect(await screen.findByText('Wrong passcode, try again')).toBeVisible();
  expect(screen.queryByTestId('full-circle')).toBeNull();
  expect(showError).not.toHaveBeenCalled();
  const { announceForAccessibilityWithOptions: say } = AccessibilityInfo;
  await waitFor(() => expect(say).toHaveBeenCalledTimes(1));
  await type('1230');
  await waitFor(() => expect(showError).toHaveBeenCalledWith('Wrong passcode, try again'));
  await waitFor(() => expect(say).toHaveBeenCalledTimes(2));

  await type('02');
  await press('Delete');
  expect(screen.getAllByTestId('full-circle')).toHaveLength(1);
  expect(did(renewTokenRequest.start)).toBe(false);
  await type('123');
  await until(renewTokenRequest.start);
});

test('the fifth wrong passcode signs out', async () => {
  const { type, did, until } = await showLock(UNGUARDED);
  for (const passcode of ['1111', '2222', '3333', '4444']) {
    await type(passcode);
    await waitFor(() => expect(screen.queryByTestId('full-circle')).toBeNull());
  }
  expect(did(logOutRequest)).toBe(false);
  await type('5555');
  await until(logOutRequest);
  expect(did(renewTokenRequest.start)).toBe(false);
});

test('a customer whom the device recognises types nothing', async () => {
  authenticate.mockResolvedValue({ success: true });
  const { until, did } = await showLock(GUARDED);
  await until(renewTokenRequest.start);
  expect(did(hideSplashScreen)).toBe(false);
  await waitFor(() => expect(screen.getAllByTestId('full-circle')).toHaveLength(4));
});

test('a customer whom the device refuses can type the passcode or try again', async () => {
  authenticate.mockResolvedValueOnce(REFUSED).mockResolvedValueOnce({ success: true });
  const { until, press, did } = await showLock(GUARDED);
  await until(hideSplashScreen);
  expect(did(renewTokenRequest.start)).toBe(false);
  await press('Face ID');
  await until(renewTokenRequest.start);
});

test('biometrics are not offered if the device cannot say whether it has any', async () => {
  const { dispatch, did } = await showLock({ isResolved: false });
  expect(did(hideSplashScreen)).toBe(false);
  await act(() => dispatch(fetchBiometricsSettings.error()));
  expect(did(hideSplashScreen)).toBe(true);
  expect(authenticate).not.toHaveBeenCalled();
  expect(screen.getByText('Enter your passcode')).toBeVisible();
});

describe('without a passcode, a customer whom the device refuses', () => {
  test('can try again', async () => {
    authenticate.mockResolvedValueOnce(REFUSED).mockResolvedValueOnce(REFUSED);
    const { press, until, did } = await showLock(GUARDED, Lock.BIOMETRICS);
    await screen.findByText('Authentication with Face ID failed to login to Varbo');
    await press('Retry');
    await screen.findByText('Authentication failed');
    expect(did(renewTokenRequest.start)).toBe(false);
    authenticate.mockResolvedValueOnce({ success: true });
    await press('Retry');
    await until(renewTokenRequest.start);
  });

  test('can sign in with the password', async () => {
    authenticate.mockResolvedValueOnce(REFUSED);
    const { press, until, did } = await showLock(GUARDED, Lock.BIOMETRICS);
    await screen.findByText('Authentication failed');
    await press('Use Password');
    await until(logOutRequest);
    expect(did(renewTokenRequest.start)).toBe(false);
  });
});

describe('without a connection the app stays locked,', () => {
  const NO_CONNECTION = "We can't reach Varbo. Please check your connection and try again.";
  const answers = { [RENEWAL]: 'no answer' as const };
  const sagas = [watchAuthPasscodeSagas, watchAuthRenewTokenSagas];

  test('and the customer can type the passcode again', async () => {
    const { type, requests } = await showLock(UNGUARDED, Lock.PASSCODE, { answers, sagas });
    await type('1111');
    await screen.findByText('Wrong passcode, try again');
    for (const tries of [1, 2]) {
      await type('0123');
      await waitFor(() => expect(requests).toHaveLength(tries));
      await waitFor(() => expect(screen.queryByTestId('full-circle')).toBeNull());
      expect(screen.getByText(NO_CONNECTION)).toBeVisible();
    }
  });

  test.each([
    [Lock.BIOMETRICS, GUARDED, 1],
    [Lock.NONE, UNGUARDED, 0],
  ])('and "Retry" repeats the same check (lock: %s)', async (lock, settings, looks) => {
    authenticate.mockResolvedValue({ success: true });
    const { press, dispatch, requests, did } = await showLock(settings, lock, { answers, sagas });
    if (lock === Lock.NONE) await act(() => dispatch(renewTokenRequest.start()));
    await screen.findByText(NO_CONNECTION);
    expect(did(hideSplashScreen)).toBe(true);
    expect(authenticate).toHaveBeenCalledTimes(looks);
    await press('Retry');
    await waitFor(() => expect(requests).toHaveLength(2));
    expect(authenticate).toHaveBeenCalledTimes(2 * looks);
    await screen.findByText(NO_CONNECTION);
    await press('Use Password');
    expect(did(logOutRequest)).toBe(true);
  });
});

test('a forgotten passcode is removed only after the customer has agreed to log out', async () => {
  const { user, press, did } = await showLock(UNGUARDED);
  await user.press(screen.getByText('Forgot passcode?'));
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Do you want to log out?')).toBeNull());
  expect(did(clearPasscodeAndLogOut)).toBe(false);
  await user.press(screen.getByText('Forgot passcode?'));
  await press('Log Out');
  expect(did(clearPasscodeAndLogOut)).toBe(true);
});
