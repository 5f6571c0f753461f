import { createReducer } from '@reduxjs/toolkit';
import { resetViewed, setViewed } from './actions';
import { VIEWED_ITEM, type ViewedState } from './types';

const initialState: ViewedState = {
  [VIEWED_ITEM.OPEN_BANKING_BANNER]: false,
  [VIEWED_ITEM.DEBIT_CARD_SOON_WILL_EXPIRE_BANNER]: false,
  [VIEWED_ITEM.REFER_A_FRIEND_BANNER]: false,
};

export const viewedReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setViewed, (state, { payload }) => {
      state[payload] = true;
    })
    .addCase(resetViewed, (state, { payload }) => {
      state[payload] = false;
    });
});
