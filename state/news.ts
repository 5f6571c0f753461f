import { createReducer } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import { fetchCustomerDetails } from '@/state/customer/actions';

export interface NewsState {
  /** The open-banking announcement is still to be shown. */
  openBanking?: boolean;
}

export const postOpenBankingViewed = createApiAction('@NEWS/OPEN_BANKING_VIEWED');

const initialState: NewsState = {};

export const newsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(fetchCustomerDetails.success, (state, { payload }) => {
      if (payload) state.openBanking = payload.showOpenBankingSplashScreen;
    })
    .addCase(postOpenBankingViewed.start, (state) => {
      if (state.openBanking) delete state.openBanking;
    });
});
