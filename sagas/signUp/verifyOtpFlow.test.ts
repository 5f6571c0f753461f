import { toast } from '@/shared/device/toast';
import { navigate } from '@/shared/navigation/navigation';
import { verifyOtp } from '@/state/signUp/actions';
import { startSagas } from '@/testing/startSagas';
import { verifyOtpFlow } from './verifyOtpFlow';

jest.mock('@/shared/navigation/navigation');
const VERIFY = 'POST /customer-api/verifyotp';

test.each([
  ['a wrong code shows no toast if its screen says so', '406', true, true],
  ['a wrong code shows a toast on other screens', '406', false, false],
  ['any other failure shows a toast', 'too-many-codes', true, undefined],
])('%s', async (_what, errorCode, isSilent, silent) => {
  const error = { errorCode, displayMessage: 'No' };
  const app = startSagas([verifyOtpFlow], { answers: { [VERIFY]: { status: 400, data: { error } } } });
  app.dispatch(verifyOtp.start({ customerId: 7, otp: '111111', silent: isSilent }));
  expect((await app.until(verifyOtp.error)).payload).toEqual({
    message: 'No',
    statusCode: 400,
    silent,
    additionalData: { isWrongOTP: errorCode === '406' },
  });
  expect(navigate).not.toHaveBeenCalled();
});

test('a code that is sent twice at once is checked once', async () => {
  const say = jest.spyOn(toast, 'success').mockImplementation();
  const app = startSagas([verifyOtpFlow], { answers: { [VERIFY]: { data: { message: 'Right' } } } });
  const check = verifyOtp.start({ customerId: 7, otp: '246810', silent: false });
  app.dispatch(check);
  app.dispatch(check);
  await app.until(verifyOtp.success);
  expect(app.requests).toHaveLength(1);
  expect(say).toHaveBeenCalledWith('Your code is verified');
});
