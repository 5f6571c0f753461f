import { isAxiosError } from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { type Envelope, type ErrorBody, textOf, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { authClient } from '@/api/clients';
import { signRequest } from '@/api/signRequest';
import { TIME_LIMIT } from '@/api/timeLimit';
import { ddInitUser } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { RegistrationCode } from '@/shared/domain/registrationCode';
import type { PayloadOf } from '@/shared/store/operations';
import { initialiseAppsFlyer, sendSocureData } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector, appsFlyerInitialisedSelector } from '@/state/app/selectors';
import {
  authenticateRequest,
  sendAdTrackingData,
  setActiveRouter,
  setAppReady,
  setBiometricsFailed,
  setRefreshToken,
} from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { globalLoaderRequest } from '@/state/globalLoader';
import { setArkoseReset, setArkoseShouldMount } from '@/state/signUp/actions';
import type { SignUpResponse } from '@/state/signUp/types';
import { handleStartDeviceTrust } from '../deviceTrustSagas';
import { continueRegistration, noteApplicant } from '../registrationStage';
import { clearCredentials, clearDeviceToken, getDeviceToken } from '../secureEntries';
import { applyToken, enterApp, rememberCustomer } from '../sessionSteps';

/** The error code for a customer whom the back end doesn't know in this country. */
const UNKNOWN_HERE = 'ERR_AUTH0_500';
const COUNTRY_HINT = 'Please ensure you are in the correct country before logging in';

type Credentials = PayloadOf<typeof authenticateRequest>;

interface SignInResponse extends SignUpResponse {
  accessToken: string;
  refreshToken: string;
  /** The device token that was sent is no longer good. */
  expireDeviceToken?: boolean;
}

/** A customer who may not sign in, such as a suspended one, gets an answer with status 200 and no data. */
type SignInAnswer = Partial<Envelope<SignInResponse>> & ErrorBody;

export function* authenticate(payload: PayloadOf<typeof authenticateRequest>) {
  try {
    const { data: session, error } = yield* sendSignIn(payload);
    if (!session) yield* refuse(error?.displayMessage);
    else yield* followAnswer(payload.email, session);
  } catch (error) {
    yield* fail(error);
  }
}

function* sendSignIn({ email, password, skipOtpSend, uiToken }: Credentials) {
  const { REQUEST_SIGNING_KEY } = yield* getEnv();
  const deviceToken = yield* getDeviceToken(email);
  yield* put(setArkoseReset());
  const body = { emailId: email, password, deviceToken, skipOtpSend, uiToken };
  const headers = signRequest(API_URI.AUTH.SIGNIN, REQUEST_SIGNING_KEY);
  const answer = yield* call(() =>
    authClient.post<SignInAnswer>(API_URI.AUTH.SIGNIN, body, { headers, ...TIME_LIMIT }),
  );
  return answer.data;
}

/** Goes on to the code for a new device, to an unfinished registration, or into the app. */
function* followAnswer(email: string, session: SignInResponse) {
  yield* keepSession(email, session);
  const isRegistered = session.registrationStageId === RegistrationCode.DASHBOARD;
  if (!isRegistered) yield* noteApplicant(session);

  if (session.deviceGuid) {
    yield* handleStartDeviceTrust({ ...session, email });
    yield* endQuietly('Failed to authenticate: Missing deviceToken');
    yield* put(setArkoseShouldMount(true));
    return;
  }
  if (!isRegistered) {
    yield* continueRegistration(session);
    yield* showGuestScreens();
    yield* endQuietly(`Unfinished registration with stage: ${session.registrationStageId}`);
    return;
  }
  yield* applyToken(session.accessToken, session.expiresIn);
  yield* put(authenticateRequest.success());
  yield* enterApp(email);
}

function* keepSession(email: string, session: SignInResponse) {
  const { refreshToken, customerId } = session;
  yield* clearCredentials();
  yield* rememberCustomer(email);
  yield* put(setRefreshToken({ refreshToken }));
  ddInitUser({ customerId }, yield* select(accountCountrySelector));
  if (!(yield* select(appsFlyerInitialisedSelector))) yield* put(initialiseAppsFlyer());
  yield* put(sendAdTrackingData.start({ emailId: email }));
  yield* put(sendSocureData());
  if (session.expireDeviceToken) yield* clearDeviceToken(email);
}

/** Ends the sign-in request without showing the customer an error. */
function* endQuietly(message: string) {
  yield* put(authenticateRequest.error({ message, silent: true, skipLogging: true }));
}

function* refuse(told?: string) {
  const message = textOf(told) ?? 'You could not be signed in. Please try again.';
  toast.error(message);
  yield* put(authenticateRequest.error({ message, statusCode: 200 }));
  yield* prepareNextTry();
}

function* fail(error: unknown) {
  const body = isAxiosError<ErrorBody>(error) ? error.response?.data : undefined;
  const failure = toApiError(error);
  const isElsewhere = failure.statusCode === 400 && body?.error?.errorCode === UNKNOWN_HERE;
  const message = isElsewhere ? `${failure.message}\n${COUNTRY_HINT}` : failure.message;
  yield* put(authenticateRequest.error({ ...failure, message }));
  yield* prepareNextTry();
}

function* prepareNextTry() {
  yield* put(setArkoseShouldMount(true));
  yield* put(setBiometricsFailed(false));
  yield* showGuestScreens();
}

function* showGuestScreens() {
  yield* put(setActiveRouter(ActiveRouter.GUEST));
  yield* put(setAppReady(true));
  yield* put(globalLoaderRequest(false));
}
