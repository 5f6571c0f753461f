import { createReducer } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import { globalLoaderRequest } from './actions';
import type { GlobalLoaderState } from './types';

const initialState: GlobalLoaderState = { globalLoader: false };

export const globalLoaderReducer = createReducer(initialState, (builder) => {
  builder.addCase(globalLoaderRequest, payloadInto('globalLoader'));
});
