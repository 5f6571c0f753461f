import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { fetchPendingPurchaseChallenges } from './actions';
import type { ApprovalsState } from './types';

export const approvalsState: ApprovalsState = {
  purchaseChallenges: [],
};

export function addApprovalsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder.addCase(fetchPendingPurchaseChallenges.success, payloadInto('purchaseChallenges'));
}
