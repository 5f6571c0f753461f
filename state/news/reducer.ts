import { createReducer } from '@reduxjs/toolkit';
import { clearAppStorage } from '@/state/app/actions';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { postOpenBankingViewed } from './actions';
import type { NewsState } from './types';

const initialState: NewsState = {};

export const newsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(fetchCustomerDetails.success, (state, { payload }) => {
      if (payload) state.openBanking = payload.showOpenBankingSplashScreen;
    })
    .addCase(postOpenBankingViewed.start, (state) => {
      if (state.openBanking) delete state.openBanking;
    })
    .addCase(clearAppStorage, () => initialState);
});
