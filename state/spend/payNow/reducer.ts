import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import {
  setClearPayNowChallenge,
  setPayNow3dsChallenge,
  setPayNow3dsChallengeResult,
  setPayNowLatestAmount,
  setPayNowLoading,
  setPayNowModalOpened,
  setPayNowOptionSelected,
} from './actions';
import type { PayNowState } from './types';

const noPayNowChallenge: Pick<PayNowState, 'payNow3dsChallenge' | 'payNow3dsResult'> = {
  payNow3dsChallenge: { html: '', url: '', visible: false },
  payNow3dsResult: { title: '', message: '', status: '', challengeFinished: false },
};

export const payNowState: PayNowState = {
  isLoadingPayNow: false,
  payNowModalOpened: false,
  payNowLatestAmount: 0,
  ...noPayNowChallenge,
};

export function addPayNowCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setPayNowLoading, payloadInto('isLoadingPayNow'))
    .addCase(setPayNow3dsChallenge, payloadInto('payNow3dsChallenge'))
    .addCase(setPayNow3dsChallengeResult, (state, { payload }) => {
      state.payNow3dsResult = { ...payload, challengeFinished: true };
    })
    .addCase(setClearPayNowChallenge, (state) => {
      Object.assign(state, noPayNowChallenge);
    })
    .addCase(setPayNowModalOpened, payloadInto('payNowModalOpened'))
    .addCase(setPayNowOptionSelected, payloadInto('payNowOptionSelected'))
    .addCase(setPayNowLatestAmount, payloadInto('payNowLatestAmount'));
}
