import type { RootState } from '@/state/rootState';

export const authIsAppReadySelector = (state: RootState) => state.auth.isAppReady;
export const authActiveRouterSelector = (state: RootState) => state.auth.activeRouter;
export const authInitialRouteSelector = (state: RootState) => state.auth.initialRoute;
export const authTokenSelector = (state: RootState) => state.auth.token;
export const authCustomerSelector = (state: RootState) => state.auth.customer;
export const authIsBiometricsFailedSelector = (state: RootState) => state.auth.isBiometricsFailed;
export const authIsPasscodeMatchSelector = (state: RootState) => state.auth.isPasscodeMatch;
export const authLockSelector = (state: RootState) => state.auth.lock;
export const authRestoreErrorSelector = (state: RootState) => state.auth.restoreError;
export const authDeviceGuidSelector = (state: RootState) => state.auth.deviceGuid;
export const authContactInfoSelector = (state: RootState) => state.auth.contactInfo;
export const lastStartupTimestampSelector = (state: RootState) => state.auth.lastStartupTimestamp;
export const authFormattedCustomerId = (state: RootState) => state.auth.formattedCustomerId;
/** Whether somebody is signed in and has finished their sign-up. If not, the next start deletes the stored session. */
export const authHasCustomerSelector = ({ auth }: RootState) =>
  Boolean(auth.formattedCustomerId || auth.isSignedUp);
