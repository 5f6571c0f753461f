import { act, fireEvent, screen } from '@testing-library/react-native';
import { CountryCode } from '@/shared/domain/country';
import { validatePhone, verifyOtp } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { MobileNumberScreen } from './MobileNumberScreen';
import { OtpScreen } from './OtpScreen';

const state = { signUp: { customerId: 7 } };

async function showNumber(country: CountryCode = CountryCode.GB) {
  const app = await render(<MobileNumberScreen />, { state: { ...state, app: { country } } });
  return {
    ...app,
    type: (number: string) => fireEvent.changeText(screen.getByLabelText(/^Mobile number/), number),
    next: () => screen.getByRole('button', { name: 'Next', includeHiddenElements: true }),
    sent: () => app.actions.filter(validatePhone.start.match).map(({ payload }) => payload),
    answer: () => act(async () => app.dispatch(validatePhone.success())),
  };
}

test.each(['077 00900123', '770090012', '7700-900-123-4'])('the number "%s" is refused', async (number) => {
  const { user, type, next, sent } = await showNumber();
  await type(number);
  await user.press(next());
  expect(screen.getByRole('alert')).toHaveTextContent(/entered your phone number correctly/);
  expect(sent()).toEqual([]);
});

test('an Irish number may be typed without its first 0', async () => {
  const { user, type, next, sent } = await showNumber(CountryCode.IE);
  await type('851234567');
  await user.press(next());
  expect(sent()).toMatchObject([{ customerContact: '851234567', countryCode: '353' }]);
});

test.each([
  ['US', '+1 (512) 555-0123', '5125550123'],
  ['GB', '447700900123', '7700900123'],
  ['GB', '4407700900123', '07700900123'],
  ['IE', '353851234567', '851234567'],
] as const)('in %s the calling code is removed from the number %s', async (country, typed, number) => {
  const { user, type, next, sent } = await showNumber(CountryCode[country]);
  await type(typed);
  await user.press(next());
  expect(sent()).toMatchObject([{ customerContact: number }]);
});

test('a customer who comes back from the code screen has to type before another code is sent', async () => {
  const { user, type, next, sent, answer, navigation } = await showNumber(CountryCode.US);
  expect(next()).toBeDisabled();
  await type('5125550123');
  await user.press(next());
  expect(next()).toBeDisabled();
  await answer();
  const code = { mobileNumber: '512-555-0123', countryCallingCode: '1' };
  expect(navigation.navigate.mock.calls).toEqual([['OTP', code]]);

  // A customer who comes back has to type before another code can be sent.
  await act(async () => undefined);
  expect(next()).toBeDisabled();
  await type('512555012');
  await type('5125550123');
  await user.press(next());
  await answer();
  expect(navigation.navigate).toHaveBeenCalledTimes(2);
  const request = { customerId: 7, customerContact: '5125550123', countryCode: '1', isResend: false };
  expect(sent()).toEqual([
    { ...request, silent: true },
    { ...request, silent: true },
  ]);
});

test('between its loader and the next screen, the form stays covered, also for a screen reader', async () => {
  const { user, type, next, answer, navigation, comeBack } = await showNumber();
  navigation.navigate.mockImplementation(() => navigation.isFocused.mockReturnValue(false));
  await type('7700900123');
  await user.press(next());
  await answer();
  expect(screen.getByRole('progressbar')).toBeVisible();
  expect(screen.queryByRole('heading')).toBeNull();
  await comeBack();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('the first complete code is checked at once, later ones when the customer presses "Next"', async () => {
  const params = { mobileNumber: '7700900123', countryCallingCode: '44' };
  const { user, actions, dispatch, leave } = await render(<OtpScreen />, { state, params });
  const type = (box: number, text: string) =>
    fireEvent.changeText(screen.getByLabelText(`Digit ${box} of 6`), text);
  const checked = () => actions.filter(verifyOtp.start.match).map(({ payload }) => payload.otp);

  await type(1, '246811');
  expect(checked()).toEqual(['246811']);
  expect(screen.queryByText('Resend code')).toBeNull();
  const refusal = { message: 'Wrong', silent: true, additionalData: { isWrongOTP: true } };
  await act(async () => dispatch(verifyOtp.error(refusal)));
  expect(screen.getByRole('alert')).toHaveTextContent('Incorrect OTP code');

  await type(6, '0');
  expect(checked()).toHaveLength(1);
  await user.press(screen.getByRole('button', { name: 'Next' }));
  expect(checked()).toEqual(['246811', '246810']);
  expect(screen.queryByRole('alert')).toBeNull();
  await act(async () => dispatch(verifyOtp.error({ message: 'Sorry' })));
  expect(screen.queryByRole('alert')).toBeNull();

  await user.press(screen.getByText('Resend code'));
  expect(actions.at(-1)).toMatchObject({ payload: { isResend: true, customerContact: '7700900123' } });
  await act(async () => dispatch(validatePhone.success()));
  expect(screen.getByLabelText('Digit 1 of 6')).toHaveDisplayValue('');

  await type(1, '246810');
  await leave();
  await user.press(screen.getByRole('button', { name: 'Next' }));
  expect(checked()).toHaveLength(2);
});
