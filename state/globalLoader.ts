import { createAction, createReducer } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { RootState } from '@/state/rootState';

export interface GlobalLoaderState {
  /** The app-wide loading overlay shows. */
  globalLoader: boolean;
}

export const globalLoaderRequest = createAction<boolean>('@GLOBAL_LOADER');

const initialState: GlobalLoaderState = { globalLoader: false };

export const globalLoaderReducer = createReducer(initialState, (builder) => {
  builder.addCase(globalLoaderRequest, payloadInto('globalLoader'));
});

export const globalLoaderSelector = (state: RootState) => state.globalLoader.globalLoader;
