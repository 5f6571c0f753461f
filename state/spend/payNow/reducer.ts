import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import {
  setClearPayNowChallenge,
  setPayNow3dsChallenge,
  setPayNow3dsChallengeResult,
  setPayNowCodeRefused,
  setPayNowFound,
  setPayNowLoading,
  setPayNowModalOpened,
  setPayNowOptionSelected,
  setPayNowSheet,
  setPayNowTold,
} from './actions';
import { findPaymentUnderWay } from './findPaymentUnderWay';
import type { PayNowState } from './types';

const NO_CHALLENGE = { html: '', url: '', visible: false };

export const payNowState: PayNowState = {
  payNowPayments: {},
  payNow3dsChallenge: NO_CHALLENGE,
  isPayNowCodeRefused: false,
};

export function addPayNowCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setPayNowLoading, (state, { payload }) => {
      const underWay = findPaymentUnderWay(state);
      if (underWay) delete state.payNowPayments[underWay.subject];
      if (payload) {
        state.payNowPayments[payload.subject] = payload;
        state.isPayNowCodeRefused = false;
      }
      state.payNow3dsChallenge = NO_CHALLENGE;
    })
    .addCase(setPayNowFound, (state, { payload }) => {
      for (const payment of payload) state.payNowPayments[payment.subject] ??= payment;
    })
    .addCase(setPayNowCodeRefused, (state) => {
      state.isPayNowCodeRefused = true;
    })
    .addCase(setPayNow3dsChallenge, payloadInto('payNow3dsChallenge'))
    .addCase(setPayNow3dsChallengeResult, (state, { payload = {} }) => {
      const underWay = findPaymentUnderWay(state);
      if (underWay) underWay.outcome = payload;
      state.payNow3dsChallenge = NO_CHALLENGE;
    })
    .addCase(setPayNowSheet, payloadInto('payNowSheet'))
    .addCase(setPayNowTold, payloadInto('payNowTold'))
    .addCase(setClearPayNowChallenge, (state) => {
      if (state.payNowTold) delete state.payNowPayments[state.payNowTold];
      delete state.payNowTold;
      delete state.payNowSheet;
      state.isPayNowCodeRefused = false;
    })
    .addCase(setPayNowModalOpened, payloadInto('payNowModalOpened'))
    .addCase(setPayNowOptionSelected, payloadInto('payNowOptionSelected'));
}
