import type { RootState } from '@/state/rootState';

export const transactionDetailsSelector = (state: RootState) => state.spend.transactionDetails;

export const transactionPaymentDetailsSelector = (state: RootState) =>
  state.spend.transactionDetails?.transaction;

/** The id of the purchase whose details were asked for last, even while they are still being fetched. */
export const currentTransactionIdSelector = (state: RootState) => state.spend.currentTransactionId;
