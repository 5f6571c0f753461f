import { fork } from 'typed-redux-saga';
import { registerEmailFlow } from '@/session/registerEmailFlow';
import { addressDetailsFlow } from './addressDetailsFlow';
import { forgotPassword } from './forgotPassword';
import { onboardingFlow } from './onboardingFlow';
import { personalDetailsFlow } from './personalDetailsFlow';
import { validatePhoneFlow } from './validatePhoneFlow';
import { verifyOtpFlow } from './verifyOtpFlow';

/** A new customer's steps, from the e-mail address to a finished account, and the reset of a password. */
export function* watchSignUpSagas() {
  yield* fork(registerEmailFlow);
  yield* fork(validatePhoneFlow);
  yield* fork(verifyOtpFlow);
  yield* fork(personalDetailsFlow);
  yield* fork(addressDetailsFlow);
  yield* fork(onboardingFlow);
  yield* fork(forgotPassword);
}
