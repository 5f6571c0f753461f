import { createReducer } from '@reduxjs/toolkit';
import {
  clearAddCardError,
  sendAddCardError,
  setCardAddedTimestamp,
  setChallenge,
  setDebitCardSuccessfullyAdded,
} from './actions';
import type { CardState } from './types';

const initialState: CardState = {
  challenge: { visible: false },
  addCardError: 0,
  cardSuccessfullyUpdatedTimestamp: '',
  cardSuccessfullyAdded: false,
};

export const cardReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setChallenge, (state, { payload }) => {
      state.challenge = payload;
    })
    .addCase(setCardAddedTimestamp, (state, { payload }) => {
      if (payload) state.cardSuccessfullyUpdatedTimestamp = payload;
    })
    .addCase(setDebitCardSuccessfullyAdded, (state, { payload }) => {
      state.cardSuccessfullyAdded = payload;
    })
    .addCase(sendAddCardError.success, (state, { payload }) => {
      state.addCardError = payload;
    })
    .addCase(clearAddCardError, (state, { payload }) => {
      state.addCardError = payload.addCardError;
    });
});
