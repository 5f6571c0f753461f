import { screen, waitFor } from '@testing-library/react-native';
import { biometrics } from '@/platform/biometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { watchBiometricsSagas } from '@/sagas/settings/biometricsSagas';
import { SecureAction } from '@/state/settings/types';
import { render } from '@/testing/render';
import { BiometricsModal } from './BiometricsModal';

const authenticate = jest.spyOn(biometrics, 'authenticate');
const onClose = jest.fn();
beforeEach(() => onClose.mockClear());

const open = (settings: object) =>
  render(<BiometricsModal onClose={onClose} />, {
    sagas: [watchBiometricsSagas],
    state: { settings: { biometrics: { isResolved: true, isAvailable: true, ...settings } } },
  });

test('the device asks once for each try, and the dialog stays until it has recognised its owner', async () => {
  const { user } = await open({ type: BiometricType.FINGERPRINT });
  expect(screen.getByRole('heading')).toHaveTextContent('Enable Touch ID?');
  let answer = (_: { success: boolean }) => {};
  const enable = async (success: boolean) => {
    authenticate.mockClear().mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await user.press(screen.getByTestId('yes-button'));
    await user.press(screen.getByTestId('yes-button'));
    expect(authenticate).toHaveBeenCalledTimes(1);
    answer({ success });
    await waitFor(() => expect(screen.getByTestId('yes-button')).not.toBeBusy());
  };
  await enable(false);
  expect(onClose).not.toHaveBeenCalled();
  await enable(true);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([
  ['biometric login is already on', { type: BiometricType.IRIS, secureActions: [SecureAction.LOGIN] }],
  ['the device has no biometrics', { isAvailable: false }],
  ['the kind of biometrics is unknown', { type: 9 }],
])('the dialog closes by itself if %s', async (_, settings) => {
  await open(settings);
  expect(onClose).toHaveBeenCalledTimes(1);
});
