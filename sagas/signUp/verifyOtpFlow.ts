import { call, put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { ddWarn } from '@/app/services/logging';
import { toast } from '@/shared/device/toast';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { leading, type PayloadOf } from '@/shared/store/operations';
import { verifyOtp } from '@/state/signUp/actions';
import { toCodeError } from '../toCodeError';

/** One check at a time: what is asked for meanwhile is dropped. */
export function* verifyOtpFlow() {
  yield* leading(verifyOtp, checkCode);
}

function* checkCode(payload: PayloadOf<typeof verifyOtp>) {
  try {
    const { data } = yield* call(() =>
      client.post<{ message?: string }>(API_URI.REGISTRATION.VERIFY_OTP, payload, TIME_LIMIT),
    );
    yield* put(verifyOtp.success());
    goBack();
    navigate(RouteNames.PERSONAL_DETAILS);
    if (data.message && !payload.silent) toast.success('Your code is verified');
  } catch (error) {
    const failure = toCodeError(error, payload.silent);
    yield* put(verifyOtp.error(failure));
    ddWarn(failure.message);
  }
}
