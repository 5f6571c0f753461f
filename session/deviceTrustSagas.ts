import { isAxiosError } from 'axios';
import { call, put } from 'typed-redux-saga';
import { type Envelope, reasonIn, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import { TIME_LIMIT } from '@/api/timeLimit';
import { toast } from '@/shared/device/toast';
import type { RegistrationCode } from '@/shared/domain/registrationCode';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { latest, leading, type PayloadOf } from '@/shared/store/operations';
import {
  completeAuthDetails,
  deviceTokenRequest,
  sendDeviceOtpRequest,
  setActiveRouter,
  setAppReady,
  setAuthContactInfo,
  setDeviceGuid,
} from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { globalLoaderRequest } from '@/state/globalLoader';
import { hasScreen, openStage } from './registrationStage';
import { saveDeviceTokenInfo } from './secureEntries';
import { applyToken } from './sessionSteps';
import { SIGNED_OUT, untilNextStart } from './untilSignOut';

const CODE_SENT = "We've just sent you a code.";
const TOKEN_LIFETIME_IN_SECONDS = 3600;

interface DeviceTokenResponse {
  deviceToken: string;
  accessToken: string;
}

/** What a sign-in or sign-up answer says of a device that isn't trusted yet. */
interface DeviceCheck {
  email: string;
  deviceGuid?: string;
  /** The back end has already sent a code to the phone. */
  sentOtp?: boolean;
  lastFour?: string;
  countryCode?: string;
  registrationStageId?: RegistrationCode;
}

type CodeEntry = PayloadOf<typeof deviceTokenRequest>;

export function* watchAuthDeviceTrustSagas() {
  yield* latest(deviceTokenRequest, handleDeviceTokenRequest);
  // Each new code begins a new device check and ends the one before, so only one code is requested at a time.
  yield* leading(sendDeviceOtpRequest, handleSendDeviceTokenRequest);
}

/** Asks the customer for the code that was sent to their phone. */
export function* handleStartDeviceTrust(check: DeviceCheck) {
  const { email, deviceGuid, sentOtp, lastFour, countryCode, registrationStageId } = check;
  if (!deviceGuid || !lastFour || !countryCode) return;
  yield* put(setDeviceGuid(deviceGuid));
  yield* put(setAuthContactInfo({ lastFour, countryCode }));
  yield* put(setActiveRouter(ActiveRouter.GUEST));
  yield* put(setAppReady(true));
  yield* put(globalLoaderRequest(false));
  navigate(RouteNames.VERIFY_DEVICE_OTP, { email, registrationStageId });
  if (sentOtp) toast.success(CODE_SENT);
}

function* handleDeviceTokenRequest(payload: CodeEntry) {
  try {
    const isEnded = yield* untilNextStart(() => trustDevice(payload));
    if (isEnded) yield* put(deviceTokenRequest.error(SIGNED_OUT));
  } catch (error) {
    yield* put(deviceTokenRequest.error(toRefusal(error)));
  }
}

function* trustDevice({ email, otp, deviceGuid, registrationStageId }: CodeEntry) {
  const body = { email, otp, deviceGuid };
  const { data } = yield* call(() =>
    client.post<DeviceTokenResponse>(API_URI.AUTH.DEVICE_TOKEN, body, TIME_LIMIT),
  );
  yield* saveDeviceTokenInfo(email, data.deviceToken, deviceGuid);
  yield* put(deviceTokenRequest.success({ accessToken: data.accessToken }));
  yield* applyToken(data.accessToken, TOKEN_LIFETIME_IN_SECONDS);
  if (hasScreen(registrationStageId)) yield* openStage(registrationStageId);
  else yield* put(completeAuthDetails.start());
}

function* handleSendDeviceTokenRequest({ deviceGuid }: PayloadOf<typeof sendDeviceOtpRequest>) {
  try {
    const isEnded = yield* untilNextStart(() => resendCode(deviceGuid));
    if (isEnded) yield* put(sendDeviceOtpRequest.error(SIGNED_OUT));
  } catch (error) {
    yield* put(sendDeviceOtpRequest.error({ ...toRefusal(error), additionalData: { deviceGuid } }));
  }
}

function* resendCode(deviceGuid: string) {
  const path = fillPath(API_URI.AUTH.SEND_DEVICE_OTP, { deviceGuid });
  const answer = yield* call(() =>
    client.post<Envelope<{ deviceGuid: string }>>(path, undefined, TIME_LIMIT),
  );
  yield* put(sendDeviceOtpRequest.success({ deviceGuid: answer.data.data.deviceGuid }));
  toast.success(CODE_SENT);
}

/** If a device call is refused, the reason may be in the answer's `message` and not, as usual, in its `error`. */
function toRefusal(error: unknown) {
  const failure = toApiError(error);
  const body = isAxiosError(error) ? error.response?.data : undefined;
  return { ...failure, message: reasonIn(body, isUndecided(error)) ?? failure.message };
}
