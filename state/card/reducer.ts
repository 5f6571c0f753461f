import { createReducer } from '@reduxjs/toolkit';
import { contentInto, payloadInto } from '@/state/payloadInto';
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
    .addCase(setChallenge, payloadInto('challenge'))
    .addCase(setCardAddedTimestamp, contentInto('cardSuccessfullyUpdatedTimestamp'))
    .addCase(setDebitCardSuccessfullyAdded, payloadInto('cardSuccessfullyAdded'))
    .addCase(sendAddCardError.success, payloadInto('addCardError'))
    .addCase(clearAddCardError, (state, { payload }) => {
      state.addCardError = payload.addCardError;
    });
});
