import { isAxiosError } from 'axios';
import { put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { isUndecided } from '@/api/isUndecided';
import { getDeviceGuidToken, getDeviceToken } from '@/session/secureEntries';
import { toast } from '@/shared/device/toast';
import type { CustomerDetails } from '@/shared/domain/customerRecords';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { carryOut } from '@/shared/store/operations';
import { fetchCustomerDetails, setSavedDetails } from '@/state/customer/actions';
import {
  editValidatePhone,
  editVerifyOtp,
  fetchCustomerPermissions,
  updatePersonalDetails,
} from '@/state/settings/actions';
import type { CustomerPermissions, ProfileChange } from '@/state/settings/types';
import { attempt, warned } from '../attempt';
import { bodyOf } from '../bodyOf';
import { rememberScreen } from '../rememberScreen';
import { toCodeError } from '../toCodeError';

const { UPDATE_PERSONAL_DETAILS, GET_CUSTOMER_PERMISSIONS, SEND_OTP } = API_URI.PROFILE;

interface Outcome {
  message?: string;
}

export const handleFetchCustomerPermissions = attempt(fetchCustomerPermissions, function* ({ emailId }) {
  const headers = { 'X-Device-Token': yield* getDeviceToken(emailId) };
  const { data } = yield* bodyOf(
    client.get<Envelope<{ permissions?: CustomerPermissions[] }>>(GET_CUSTOMER_PERMISSIONS, { headers }),
  );
  yield* put(fetchCustomerPermissions.success(data.permissions ?? []));
});

function* change(wanted: ProfileChange, headers?: Record<string, string | null>) {
  try {
    const { message } = yield* bodyOf(client.patch<Outcome>(UPDATE_PERSONAL_DETAILS, wanted, { headers }));
    // The profile shows the change at once, even if the details can't be fetched again.
    yield* put(setSavedDetails(wanted));
    return message;
  } catch (error) {
    // The change may have been saved even if no answer came.
    const { result } = isUndecided(error) ? yield* carryOut(fetchCustomerDetails) : {};
    if (!result || !holds(result, wanted)) throw error;
    return undefined;
  }
}

function holds({ address: [home] = [], ...details }: CustomerDetails, { address, ...texts }: ProfileChange) {
  const isHome = !address || HOME.every((line) => (home?.[line] ?? '').trim() === address[line].trim());
  return (
    isHome && Object.entries(texts).every(([name, text]) => details[name as keyof typeof texts] === text)
  );
}

const HOME = ['addressLine1', 'addressLine2', 'city', 'postalCode'] as const;

export const handleUpdatePersonalDetails = attempt(updatePersonalDetails, function* (payload) {
  const isStillThere = rememberScreen();
  yield* change(payload);
  yield* put(updatePersonalDetails.success());
  yield* put(fetchCustomerDetails.start());
  if (isStillThere()) navigate(RouteNames.PERSONAL_DETAILS_UPDATED);
});

/** Sends a code to the new number. */
export const handleEditValidatePhone = attempt(editValidatePhone, function* (payload) {
  const { contactNumber, email, silent } = payload;
  const deviceToken = yield* getDeviceToken(email);
  const deviceGuid = yield* getDeviceGuidToken(email);
  const body = { contactNumber, deviceToken, deviceGuid };
  const { message } = yield* bodyOf(client.post<Outcome>(SEND_OTP, body));
  yield* put(editValidatePhone.success());
  if (message && !silent) toast.success("We've just sent you a code.");
});

/** Changes the phone number, if the customer has typed the code that was sent to it. */
export const handleEditMobileVerifyOtpFlow = attempt(
  editVerifyOtp,
  function* ({ contactNumber, email, otp, silent }) {
    const isStillThere = rememberScreen();
    const headers = {
      'X-Device-Token': yield* getDeviceToken(email),
      'X-One-Time-Password': otp,
      'X-Device-Guid': yield* getDeviceGuidToken(email),
    };
    const message = yield* change({ contactNumber }, headers);
    yield* put(editVerifyOtp.success());
    yield* put(fetchCustomerDetails.start());
    if (isStillThere()) {
      goBack();
      navigate(RouteNames.PERSONAL_DETAILS_UPDATED);
    }
    if (message && !silent) toast.success('Your code is verified');
  },
  (error, { silent }) => {
    const isRefused = isAxiosError(error) && error.response?.status === 403 && !isUndecided(error);
    return warned(toCodeError(error, silent, isRefused));
  },
);
