import { call, put, takeLeading } from 'typed-redux-saga';
import { ddWarn } from '@/app/services/logging';
import { API_URI } from '@/session/http/apiUri';
import { client } from '@/session/http/clients';
import { TIME_LIMIT } from '@/session/http/timeLimit';
import { goBack, navigate } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { safely } from '@/shared/domain/safely';
import { toast } from '@/shared/domain/toast';
import { verifyOtp } from '@/state/signUp/actions';
import { toCodeError } from '../toCodeError';

/** One check at a time: what is asked for meanwhile is dropped. */
export function* verifyOtpFlow() {
  yield* takeLeading(verifyOtp.start, safely(checkCode));
}

function* checkCode({ payload }: ReturnType<typeof verifyOtp.start>) {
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
