import { act, fireEvent, screen } from '@testing-library/react-native';
import * as links from '@/shared/device/openLink';
import { CountryCode } from '@/shared/domain/country';
import { RegistrationCode } from '@/shared/domain/registrationCode';
import { clearAppStorage } from '@/state/app/actions';
import {
  completeAuthDetails,
  deviceTokenRequest,
  logOutRequest,
  sendDeviceOtpRequest,
} from '@/state/auth/actions';
import { render } from '@/testing/render';
import { DeviceTrustScreen } from './DeviceTrustScreen';

const openLink = jest.spyOn(links, 'openLink').mockImplementation();
const { DASHBOARD, PERSONAL_DETAIL } = RegistrationCode;
const params = { email: 'sam@example.com', registrationStageId: DASHBOARD };

const show = (country: CountryCode = CountryCode.GB, stage: RegistrationCode = DASHBOARD) =>
  render(<DeviceTrustScreen />, {
    params: { ...params, registrationStageId: stage },
    state: {
      app: { country },
      auth: { deviceGuid: 'check-1', contactInfo: { countryCode: '44', lastFour: '1234' } },
    },
  });
const verify = () => screen.getByRole('button', { name: 'Verify and Proceed' });

test('the code is sent for the device check that was opened last', async () => {
  const { user, actions, dispatch } = await show();
  expect(screen.getByText('Enter the One Time Password sent to +44*****1234')).toBeVisible();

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

test('after the right code the button tries again to complete the session, if that has failed', async () => {
  const { user, actions, dispatch } = await show();
  await fireEvent.changeText(screen.getByLabelText('Digit 1 of 6'), '246810');
  await user.press(verify());
  await act(async () => dispatch(deviceTokenRequest.success({ accessToken: 'access-1' })));
  expect(verify()).toBeDisabled();
  await act(async () => dispatch(completeAuthDetails.start()));
  await act(async () => dispatch(completeAuthDetails.error({ message: 'Sorry' })));
  await user.press(verify());
  expect(actions.at(-1)).toEqual(completeAuthDetails.start());
  expect(verify()).toBeDisabled();
});

test.each([
  { who: 'leaves without sending a code', stage: DASHBOARD, steps: [], signOuts: 0 },
  { who: 'leaves while the code is checked', stage: DASHBOARD, steps: ['start'], signOuts: 1 },
  { who: 'leaves after the right code', stage: DASHBOARD, steps: ['start', 'success'], signOuts: 1 },
  { who: 'goes on to their application', stage: PERSONAL_DETAIL, steps: ['start', 'success'], signOuts: 0 },
] as const)('a customer who $who is signed out $signOuts times', async ({ stage, steps, signOuts }) => {
  const { leave, dispatch, actions } = await show(CountryCode.GB, stage);
  const payload = { ...params, otp: '246810', deviceGuid: 'check-1', accessToken: 'access-1' };
  for (const step of steps) await act(async () => dispatch(deviceTokenRequest[step](payload)));
  await leave();
  expect(actions.filter(logOutRequest.match)).toHaveLength(signOuts);
});

test('a session that is refused after all leads back to the password', async () => {
  const { dispatch, navigation } = await show();
  expect(navigation.goBack).not.toHaveBeenCalled();
  await act(async () => dispatch(clearAppStorage()));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test.each([
  [CountryCode.GB, 'help@varbo.example'],
  [CountryCode.IE, 'help@varbo.example'],
  [CountryCode.US, 'help-us@varbo.example'],
])('the support address in country %s is %s', async (country, address) => {
  const { user } = await show(country);
  await user.press(screen.getByText(`Need support? Email us at ${address}.`));
  expect(openLink).toHaveBeenLastCalledWith(`mailto:${address}`);
});
