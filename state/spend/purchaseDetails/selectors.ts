import type { RootState } from '@/state/rootState';

export const transactionDetailsSelector = (state: RootState) => state.spend.transactionDetails;

export const transactionPaymentDetailsSelector = (state: RootState) =>
  state.spend.transactionDetails?.transaction;

/** Of the purchase whose details are open, also while they are still being fetched. */
export const currentTransactionIdSelector = (state: RootState) => state.spend.currentTransactionId;
