import { createReducer } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import type { RootState } from '@/state/rootState';

export interface InitState {
  /** The app may leave the splash screen. */
  SDKReady: boolean;
}

/**
 * The app starts. Android can start it anew while the script and its store live on (the text size has changed, say):
 * whatever tells how far the last start had come is forgotten then, before a screen is drawn.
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
