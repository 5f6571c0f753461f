import { createReducer } from '@reduxjs/toolkit';
import { addHours } from 'date-fns';
import { appInitialisation } from '@/state/init';
import { payloadInto } from '@/state/payloadInto';
import { beforeOnboarding } from '@/state/signUp/actions';
import {
  appStartAuth,
  checkPasscode,
  clearInitialRoute,
  completeAuthDetails,
  deviceTokenRequest,
  logOutSuccess,
  renewTokenRequest,
  sendDeviceOtpRequest,
  setActiveRouter,
  setAppReady,
  setAuthContactInfo,
  setBiometricsFailed,
  setDeviceGuid,
  setLastStartupTimestamp,
  setLock,
  setRefreshToken,
  setTokenInfo,
} from './actions';
import { type AuthState, Lock } from './types';

const initialState: AuthState = {
  isAppReady: false,
  isBiometricsFailed: false,
  isPasscodeMatch: false,
  lock: Lock.PASSCODE,
  lastStartupTimestamp: 0,
};

const setRestoreError = (state: AuthState, { payload }: ReturnType<typeof renewTokenRequest.error>) => {
  state.restoreError = payload?.message ?? '';
};

const forgetRestoreError = (state: AuthState) => {
  delete state.restoreError;
};

export const authReducer = createReducer(initialState, (builder) => {
  builder
    // Each start keeps who is signed in, but decides again whether they are let in.
    .addCase(appInitialisation.start, ({ customer, formattedCustomerId, isSignedUp }) => ({
      ...initialState,
      customer,
      formattedCustomerId,
      isSignedUp,
    }))
    .addCase(setAppReady, payloadInto('isAppReady'))
    .addCase(setBiometricsFailed, payloadInto('isBiometricsFailed'))
    .addCase(checkPasscode.success, payloadInto('isPasscodeMatch'))
    .addCase(setLock, payloadInto('lock'))
    .addCase(setActiveRouter, (state, { payload }) => {
      if (typeof payload === 'string') {
        state.activeRouter = payload;
        return;
      }
      state.activeRouter = payload.router;
      state.initialRoute = payload.initialRoute;
    })
    .addCase(clearInitialRoute, (state) => {
      delete state.initialRoute;
    })
    .addCase(completeAuthDetails.success, (state, { payload }) => {
      state.customer = payload.customer;
      state.formattedCustomerId = payload.formattedCustomerId;
    })
    .addCase(appStartAuth, forgetRestoreError)
    .addCase(renewTokenRequest.start, forgetRestoreError)
    .addCase(renewTokenRequest.error, setRestoreError)
    .addCase(completeAuthDetails.error, setRestoreError)
    .addCase(beforeOnboarding.success, (state) => {
      state.isSignedUp = true;
    })
    .addCase(deviceTokenRequest.success, (state, { payload }) => {
      state.token = {
        accessToken: payload.accessToken,
        expiresAt: addHours(new Date(), 1).toISOString(),
      };
    })
    .addCase(setTokenInfo.start, payloadInto('token'))
    .addCase(sendDeviceOtpRequest.success, (state, { payload }) => {
      state.deviceGuid = payload.deviceGuid;
    })
    .addCase(setDeviceGuid, payloadInto('deviceGuid'))
    .addCase(setAuthContactInfo, payloadInto('contactInfo'))
    .addCase(setLastStartupTimestamp, payloadInto('lastStartupTimestamp'))
    // The next start of the app deletes a session that has neither of these fields. So a new session is only kept once
    // its customer has been let in, which sets one of them again.
    .addCase(setRefreshToken, (state) => {
      delete state.formattedCustomerId;
      delete state.isSignedUp;
    })
    .addCase(logOutSuccess, (state) => {
      state.isAppReady = true;
    });
});
