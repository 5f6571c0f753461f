import { act, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { fail } from '@/platform/journal';
import { toast } from '@/shared/device/toast';
import { fetchCustomerDetails, postResendEmailVerification } from '@/state/customer/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { SendEmailVerificationScreen } from './SendEmailVerificationScreen';

const error = jest.spyOn(toast, 'error').mockImplementation();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const details = (emailVerificationRequired: boolean) => makeCustomerDetails({ emailVerificationRequired });
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));

test('one mail is sent at once, then the app asks, one request at a time, whether its link was followed', async () => {
  const { actions, dispatch } = await render(<SendEmailVerificationScreen />, {
    state: { customer: { customerDetails: details(true) } },
  });
  const looks = () => actions.filter(fetchCustomerDetails.start.match).length;
  expect(actions.filter(postResendEmailVerification.start.match)).toHaveLength(1);
  await pass(5000);
  expect(looks()).toBe(1);
  await pass(20_000);
  expect(looks()).toBe(1);
  await act(async () => dispatch(fetchCustomerDetails.success(details(true))));
  await pass(5000);
  expect(looks()).toBe(2);
  await act(async () => dispatch(fetchCustomerDetails.success(details(false))));
  await pass(20_000);
  expect(looks()).toBe(2);
  expect(actions.filter(postResendEmailVerification.start.match)).toHaveLength(1);
});

test('a customer who takes long to choose a mail app sees no error', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReturnValue(new Promise(() => {}));
  const { user } = await render(<SendEmailVerificationScreen />);
  await user.press(screen.getByRole('button', { name: 'Open Email App' }));
  expect(openURL).toHaveBeenCalledTimes(1);
  await pass(60_000);
  expect(error).not.toHaveBeenCalled();
});

test('an error shows on a phone without a mail app', async () => {
  const { user } = await render(<SendEmailVerificationScreen />);
  fail('mailApp', 'openInbox');
  jest.useRealTimers();
  await user.press(screen.getByRole('button', { name: 'Open Email App' }));
  expect(error).toHaveBeenCalledWith('Oops, something went wrong');
});
