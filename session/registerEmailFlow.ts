import { call, put, select, spawn } from 'typed-redux-saga';
import { type Envelope, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { authClient } from '@/api/clients';
import { signRequest } from '@/api/signRequest';
import { TIME_LIMIT } from '@/api/timeLimit';
import { keyValueStore } from '@/platform/keyValueStore';
import { formatWaitlistId, mixpanelAlias } from '@/services/analytics';
import { ddInitUser } from '@/services/logging';
import { onesignalIdentify } from '@/services/pushIdentity';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { RegistrationCode } from '@/shared/domain/registrationCode';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { leading } from '@/shared/store/operations';
import { initialiseAppsFlyer, sendSocureData } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector } from '@/state/app/selectors';
import { sendAdTrackingData, setRefreshToken } from '@/state/auth/actions';
import {
  registerEmail,
  setArkoseReset,
  setArkoseShouldMount,
  setSignUpEmailId,
} from '@/state/signUp/actions';
import type { SignUpCredentials, SignUpResponse } from '@/state/signUp/types';
import { handleStartDeviceTrust } from './deviceTrustSagas';
import { continueRegistration, noteApplicant } from './registrationStage';
import { getDeviceToken } from './secureEntries';
import { applyToken, enterApp, rememberCustomer } from './sessionSteps';

interface SignUpRequest extends SignUpCredentials {
  /** Proves that this device is trusted with the customer's account. Null where it isn't. */
  deviceToken: string | null;
}

/** One sign-up at a time: further requests are ignored until it has ended. */
export function* registerEmailFlow() {
  yield* leading(registerEmail, signUp);
}

function* signUp(credentials: SignUpCredentials) {
  try {
    const account = yield* sendSignUp(credentials);
    yield* startAccount(credentials.emailId, account);
  } catch (error) {
    yield* put(registerEmail.error(toApiError(error)));
    yield* put(setArkoseShouldMount(true));
  }
}

function* sendSignUp(credentials: SignUpCredentials) {
  const { REQUEST_SIGNING_KEY } = yield* getEnv();
  yield* put(setArkoseReset());
  const deviceToken = yield* getDeviceToken(credentials.emailId);
  // The invite code of a link is stored, since the customer may have left the screen that the link opened.
  const inviteCode = (yield* call(keyValueStore.getItem, StorageKey.INVITE_CODE)) || credentials.inviteCode;
  const body: SignUpRequest = { ...credentials, inviteCode, deviceToken };
  const headers = signRequest(API_URI.REGISTRATION.SIGNUP, REQUEST_SIGNING_KEY);
  const answer = yield* call(() =>
    authClient.post<Envelope<SignUpResponse>>(API_URI.REGISTRATION.SIGNUP, body, { headers, ...TIME_LIMIT }),
  );
  return answer.data.data;
}

function* startAccount(email: string, account: SignUpResponse) {
  const { refreshToken, ...answer } = account;
  const country = yield* select(accountCountrySelector);
  yield* rememberCustomer(email);
  if (refreshToken) yield* put(setRefreshToken({ refreshToken }));
  ddInitUser({ customerId: answer.customerId }, country);
  yield* noteApplicant(answer);
  yield* put(initialiseAppsFlyer());
  yield* put(sendSocureData());

  if (answer.deviceGuid) {
    yield* handleStartDeviceTrust({ ...answer, email });
    const message = 'Failed to authenticate: Missing deviceToken';
    yield* put(registerEmail.error({ message, silent: true, skipLogging: true }));
    yield* put(setArkoseShouldMount(true));
    return;
  }

  yield* put(setSignUpEmailId(email));
  yield* call(onesignalIdentify, { email, response: answer });
  yield* goOn(email, answer);
  yield* put(registerEmail.success(answer));
  yield* put(sendAdTrackingData.start({ emailId: email }));
  yield* spawn(mixpanelAlias, formatWaitlistId(answer.customerId), undefined, country);
}

/**
 * Customers who applied before go on where they stopped. If an agreement is to be signed and the answer has no
 * token for that, they have to sign in first.
 */
function* goOn(email: string, answer: SignUpResponse) {
  const { accessToken, expiresIn, registrationStageId: stage } = answer;
  if (accessToken && stage === RegistrationCode.DASHBOARD) {
    yield* applyToken(accessToken, expiresIn);
    yield* enterApp(email);
  } else if (!accessToken && stage === RegistrationCode.REQUIRES_SIGNATURE) {
    navigate(RouteNames.SIGN_IN);
  } else {
    yield* continueRegistration(answer);
  }
}
