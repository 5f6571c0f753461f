import { act, fireEvent, screen } from '@testing-library/react-native';
import * as links from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { deviceTokenRequest, sendDeviceOtpRequest } from '@/state/auth/actions';
import { RegistrationCode } from '@/state/auth/types';
import { render } from '@/testing/render';
import { DeviceTrustScreen } from './DeviceTrustScreen';

const openLink = jest.spyOn(links, 'openLink').mockImplementation();
const params = { email: 'sam@example.com', registrationStageId: RegistrationCode.DASHBOARD };

const show = (country: CountryCode = CountryCode.GB) =>
  render(<DeviceTrustScreen />, {
    params,
    state: {
      app: { country },
      auth: { deviceGuid: 'check-1', contactInfo: { countryCode: '44', lastFour: '1234' } },
    },
  });

test('the code is sent for the device check that was opened last', async () => {
  const { user, actions, dispatch } = await show();
  expect(screen.getByText('Enter the One Time Password sent to +44*****1234')).toBeVisible();
  const verify = () => screen.getByRole('button', { name: 'Verify and Proceed' });

  await user.press(screen.getByText('Resend code'));
  expect(actions).toContainEqual(sendDeviceOtpRequest.start({ deviceGuid: 'check-1' }));
  await act(async () => dispatch(sendDeviceOtpRequest.success({ deviceGuid: 'check-2' })));

  await fireEvent.changeText(screen.getByLabelText('Digit 1 of 6'), '24681');
  expect(verify()).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Digit 6 of 6'), '0');
  await user.press(verify());
  expect(actions).toContainEqual(
    deviceTokenRequest.start({ ...params, otp: '246810', deviceGuid: 'check-2' }),
  );
  expect(verify()).toBeDisabled();

  await act(async () => dispatch(deviceTokenRequest.error({ message: 'Wrong code' })));
  expect(verify()).toBeEnabled();
});

test.each([
  [CountryCode.GB, 'help@varbo.example'],
  [CountryCode.IE, 'help@varbo.example'],
  [CountryCode.US, 'help-us@varbo.example'],
])('support for %s is written to at %s', async (country, address) => {
  const { user } = await show(country);
  await user.press(screen.getByText(`Need support? Email us at ${address}.`));
  expect(openLink).toHaveBeenLastCalledWith(`mailto:${address}`);
});
