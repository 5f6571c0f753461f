import { call, put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { toast } from '@/shared/device/toast';
import { leading } from '@/shared/store/operations';
import { validatePhone } from '@/state/signUp/actions';
import { attempt, warned } from '../attempt';

/** Sends one code at a time: further requests are ignored until the first has ended. */
export function* validatePhoneFlow() {
  yield* leading(validatePhone, sendCode);
}

const sendCode = attempt(
  validatePhone,
  function* (payload) {
    const { data } = yield* call(() =>
      client.post<{ message?: string }>(API_URI.REGISTRATION.SEND_OTP, payload, TIME_LIMIT),
    );
    yield* put(validatePhone.success());
    if (data.message && !payload.silent) toast.success("We've just sent you a code.");
  },
  (error) => warned(toApiError(error)),
);
