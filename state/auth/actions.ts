import { createAction } from '@reduxjs/toolkit';
import type { RegistrationCode } from '@/shared/domain/registrationCode';
import type { PlainRoute } from '@/shared/navigation/routeParams';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  ActiveRouter,
  ContactInfo,
  CustomerDetailAnswer,
  Lock,
  RenewTokenResponse,
  TokenInfo,
} from './types';

export const authenticateRequest = createApiAction<{
  email: string;
  password: string;
  skipOtpSend: boolean;
  /** The token of the solved bot challenge, or empty. */
  uiToken: string;
}>('@AUTH/AUTHENTICATE');
export const renewTokenRequest = createApiAction<void, RenewTokenResponse>('@AUTH/REQUEST_TOKEN_REFRESH');
export const completeAuthDetails = createApiAction<
  { keepRouter: boolean; needsPasscode: boolean } | undefined,
  CustomerDetailAnswer
>('@AUTH/COMPLETE_AUTH_DETAILS');
export const deviceTokenRequest = createApiAction<
  { email: string; otp: string; deviceGuid: string; registrationStageId?: RegistrationCode },
  { accessToken: string }
>('@AUTH/DEVICE_TRUST');
export const sendDeviceOtpRequest = createApiAction<{ deviceGuid: string }, { deviceGuid: string }>(
  '@AUTH/SEND_DEVICE_OTP_REQUEST',
);
export const checkPasscode = createApiAction<{ passcodeAttempt: string; attemptNumber: number }, boolean>(
  '@AUTH/PASSCODE_CHECK',
);
export const sendAdTrackingData = createApiAction<{ emailId: string }>('@AUTH/SEND_AD_TRACKING');
/** Succeeds once all requests carry the new token. */
export const setTokenInfo = createApiAction<TokenInfo>('@AUTH/SET_TOKEN_INFO');
/** Tells whether a passcode has been saved. To save one, dispatch `savePasscode`. */
export const savePasscodeRequest = createApiAction('@AUTH/SET_PASSCODE');

export const setDeviceGuid = createAction<string>('@AUTH/SET_DEVICE_GUID');
export const setLock = createAction<Lock>('@AUTH/SET_LOCK');
export const savePasscode = createAction<string>('@AUTH/SET_PASSCODE');
export const clearPasscode = createAction('@AUTH/CLEAR_PASSCODE_REQUEST');
export const clearPasscodeAndLogOut = createAction('@AUTH/CLEAR_PASSCODE_AND_LOGOUT_REQUEST');
export const setMixpanelExperiments = createAction('@AUTH/SET_MIXPANEL_EXPERIMENTS');
export const setAuthContactInfo = createAction<ContactInfo>('@AUTH/SET_CONTACT_INFO');
export const logOutRequest = createAction('@AUTH/LOG_OUT_REQUEST');
export const logOutSuccess = createAction('@AUTH/LOG_OUT_SUCCESS');
/** Another customer signs in or up, though the last one never signed out. Ends what still runs for the last one. */
export const customerReplaced = createAction('@AUTH/CUSTOMER_REPLACED');
export const setAppReady = createAction<boolean>('@AUTH/SET_APP_READY');
export const setActiveRouter = createAction<
  ActiveRouter | { router: ActiveRouter; initialRoute?: PlainRoute }
>('@AUTH/SET_ACTIVE_ROUTER');
export const clearInitialRoute = createAction('@AUTH/CLEAR_INITIAL_ROUTE');
export const setRefreshToken = createAction<{ refreshToken: string }>('@AUTH/SET_REFRESH_TOKEN');
export const setBiometricsFailed = createAction<boolean>('@AUTH/SET_BIOMETRICS_FAILED');
export const appStartAuth = createAction('@AUTH/APP_START_AUTH');
export const setLastStartupTimestamp = createAction<number>('@AUTH/SET_LAST_STARTUP_TIMESTAMP');
