import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { acknowledge3DSPurchaseConfirmation, fetchPendingPurchaseChallenges } from './actions';
import type { ApprovalsState } from './types';

export const approvalsState: ApprovalsState = {
  purchaseChallenges: [],
};

export function addApprovalsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(fetchPendingPurchaseChallenges.success, payloadInto('purchaseChallenges'))
    .addCase(acknowledge3DSPurchaseConfirmation.success, (state, { payload }) => {
      state.purchaseChallenges = state.purchaseChallenges.filter(
        ({ secure3DActionId }) => secure3DActionId !== payload.secure3DActionId,
      );
    });
}
