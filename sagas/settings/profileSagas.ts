import { isAxiosError } from 'axios';
import { call, put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { ddWarn } from '@/app/services/logging';
import { getDeviceGuidToken, getDeviceToken } from '@/session/deviceToken';
import { toast } from '@/shared/device/toast';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PayloadOf } from '@/shared/store/operations';
import { fetchCustomerDetails } from '@/state/customer/actions';
import {
  editValidatePhone,
  editVerifyOtp,
  fetchCustomerPermissions,
  updatePersonalDetails,
} from '@/state/settings/actions';
import type { CustomerPermissions } from '@/state/settings/types';
import { attempt } from '../attempt';
import { toCodeError } from '../toCodeError';

const { UPDATE_PERSONAL_DETAILS, GET_CUSTOMER_PERMISSIONS, SEND_OTP } = API_URI.PROFILE;

interface Outcome {
  message?: string;
}

// None of these calls renews an expired session: who was away that long signs in again first.

export const handleUpdatePersonalDetails = attempt(updatePersonalDetails, function* (payload) {
  yield* call(() => client.patch(UPDATE_PERSONAL_DETAILS, payload));
  yield* put(updatePersonalDetails.success());
  yield* put(fetchCustomerDetails.start());
  navigate(RouteNames.PERSONAL_DETAILS_UPDATED);
});

export const handleFetchCustomerPermissions = attempt(fetchCustomerPermissions, function* ({ emailId }) {
  const headers = { 'X-Device-Token': yield* getDeviceToken(emailId) };
  const answer = yield* call(() =>
    client.get<Envelope<{ permissions: CustomerPermissions[] }>>(GET_CUSTOMER_PERMISSIONS, { headers }),
  );
  yield* put(fetchCustomerPermissions.success(answer.data.data.permissions));
});

/** Sends a code to the new number. */
export const handleEditValidatePhone = attempt(editValidatePhone, function* (payload) {
  const { contactNumber, email, silent } = payload;
  const deviceToken = yield* getDeviceToken(email);
  const deviceGuid = yield* getDeviceGuidToken(email);
  const body = { contactNumber, deviceToken, deviceGuid };
  const { data } = yield* call(() => client.post<Outcome>(SEND_OTP, body));
  yield* put(editValidatePhone.success());
  if (data.message && !silent) toast.success("We've just sent you a code.");
});

/** The number changes once the code that was sent to it comes back. */
export function* handleEditMobileVerifyOtpFlow(payload: PayloadOf<typeof editVerifyOtp>) {
  const { contactNumber, email, otp, silent } = payload;
  try {
    const headers = {
      'X-Device-Token': yield* getDeviceToken(email),
      'X-One-Time-Password': otp,
      'X-Device-Guid': yield* getDeviceGuidToken(email),
    };
    const { data } = yield* call(() =>
      client.patch<Outcome>(UPDATE_PERSONAL_DETAILS, { contactNumber }, { headers }),
    );
    yield* put(editVerifyOtp.success());
    yield* put(fetchCustomerDetails.start());
    goBack();
    navigate(RouteNames.PERSONAL_DETAILS_UPDATED);
    if (data.message && !silent) toast.success('Your code is verified');
  } catch (error) {
    const isRefused = isAxiosError(error) && error.response?.status === 403;
    const failure = toCodeError(error, silent, isRefused);
    yield* put(editVerifyOtp.error(failure));
    ddWarn(failure.message);
  }
}
