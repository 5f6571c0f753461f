import { call, put, takeLeading } from 'typed-redux-saga';
import { ddWarn } from '@/app/services/logging';
import { toApiError } from '@/session/http/answers';
import { API_URI } from '@/session/http/apiUri';
import { client } from '@/session/http/clients';
import { TIME_LIMIT } from '@/session/http/timeLimit';
import { safely } from '@/shared/domain/safely';
import { toast } from '@/shared/domain/toast';
import { validatePhone } from '@/state/signUp/actions';

/** One code at a time: what is asked for meanwhile is dropped. */
export function* validatePhoneFlow() {
  yield* takeLeading(validatePhone.start, safely(sendCode));
}

function* sendCode({ payload }: ReturnType<typeof validatePhone.start>) {
  try {
    const { data } = yield* call(() =>
      client.post<{ message?: string }>(API_URI.REGISTRATION.SEND_OTP, payload, TIME_LIMIT),
    );
    yield* put(validatePhone.success());
    if (data.message && !payload.silent) toast.success("We've just sent you a code.");
  } catch (error) {
    const failure = toApiError(error);
    yield* put(validatePhone.error(failure));
    ddWarn(failure.message);
  }
}
