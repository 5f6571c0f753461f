import { createReducer } from '@reduxjs/toolkit';
import { initialiseSDKs } from './actions';
import type { InitState } from './types';

const initialState: InitState = { SDKReady: false };

export const initReducer = createReducer(initialState, (builder) => {
  builder.addCase(initialiseSDKs.success, (state) => {
    state.SDKReady = true;
  });
});
