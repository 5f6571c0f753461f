import { call, put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { toast } from '@/shared/device/toast';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { leading } from '@/shared/store/operations';
import { verifyOtp } from '@/state/signUp/actions';
import { attempt, warned } from '../attempt';
import { rememberScreen } from '../rememberScreen';
import { toCodeError } from '../toCodeError';

/** Checks one code at a time: further requests are ignored until the first has ended. */
export function* verifyOtpFlow() {
  yield* leading(verifyOtp, checkCode);
}

const checkCode = attempt(
  verifyOtp,
  function* (payload) {
    const isStillThere = rememberScreen();
    const { data } = yield* call(() =>
      client.post<{ message?: string }>(API_URI.REGISTRATION.VERIFY_OTP, payload, TIME_LIMIT),
    );
    yield* put(verifyOtp.success());
    if (isStillThere()) {
      goBack();
      navigate(RouteNames.PERSONAL_DETAILS);
    }
    if (data.message && !payload.silent) toast.success('Your code is verified');
  },
  (error, { silent }) => warned(toCodeError(error, silent)),
);
