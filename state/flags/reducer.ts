import { createReducer } from '@reduxjs/toolkit';
import { fetchFeatureFlags, fetchSingleFeatureFlag } from './actions';
import type { FlagsState } from './types';

const initialState: FlagsState = {};

export const flagsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(fetchFeatureFlags.success, (_, { payload }) => payload)
    .addCase(fetchSingleFeatureFlag.success, (state, { payload: { flag, value } }) => ({
      ...state,
      [flag]: value,
    }));
});
