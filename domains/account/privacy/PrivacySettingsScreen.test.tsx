import { screen } from '@testing-library/react-native';
import { biometrics } from '@/platform/biometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { watchBiometricsSagas } from '@/sagas/settings/biometricsSagas';
import type { BiometricsSettings } from '@/state/settings/types';
import { render } from '@/testing/render';
import { PrivacySettingsScreen } from './PrivacySettingsScreen';

const authenticate = jest.spyOn(biometrics, 'authenticate');
const hasHardware = jest.spyOn(biometrics, 'hasHardware').mockResolvedValue(true);
jest.spyOn(biometrics, 'supportedTypes').mockResolvedValue([BiometricType.FACIAL_RECOGNITION]);

const show = (settings: BiometricsSettings = { isResolved: false }) =>
  render(<PrivacySettingsScreen />, {
    sagas: [watchBiometricsSagas],
    state: { settings: { biometrics: settings } },
  });

test('the biometric check for unlocking is switched on only once the device has recognised its owner', async () => {
  const { user } = await show();
  const guard = await screen.findByRole('switch', { name: 'Unlock with Face ID', checked: false });
  authenticate.mockResolvedValueOnce({ success: false });
  await user.press(guard);
  expect(guard).not.toBeChecked();
  authenticate.mockResolvedValueOnce({ success: true });
  await user.press(guard);
  expect(guard).toBeChecked();
  expect(screen.getByRole('switch', { name: 'Reveal Varbo card with Face ID' })).not.toBeChecked();
  expect(screen.queryByText('Change passcode')).toBeNull();
});

test('if the biometrics settings could not be read, "Try again" reads them again', async () => {
  hasHardware.mockRejectedValueOnce(new Error('busy'));
  const { user } = await show();
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findAllByRole('switch')).toHaveLength(2);
});

test('on a device without biometrics the screen closes at once', async () => {
  const { navigation } = await show({ isResolved: true, isAvailable: false });
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('switch')).toBeNull();
});
