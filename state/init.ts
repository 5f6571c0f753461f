import { createReducer } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import type { RootState } from '@/state/rootState';

export interface InitState {
  /** The app may leave the splash screen. */
  SDKReady: boolean;
}

/**
 * The app starts. Android can restart it without emptying the store, for instance when the text size changes. So this
 * action resets what the store holds about the progress of the last start, before a screen is drawn.
 */
export const appInitialisation = createApiAction('@INIT/APP_INITIALISATION');
export const initialiseSDKs = createApiAction('@INIT/INITIALISE_SDKS');
export const fetchStartupData = createApiAction('@AUTH/FETCH_STARTUP_DATA');
export const refreshStartupData = createApiAction('@AUTH/REFRESH_STARTUP_DATA');

const initialState: InitState = { SDKReady: false };

export const initReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(appInitialisation.start, () => initialState)
    .addCase(initialiseSDKs.success, (state) => {
      state.SDKReady = true;
    });
});

export const appSDKsReadySelector = (state: RootState) => state.init.SDKReady;
