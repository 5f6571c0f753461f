import type { RootState } from '@/state/rootState';

export const transactionDetailsSelector = (state: RootState) => state.spend.transactionDetails;

export const transactionPaymentDetailsSelector = (state: RootState) =>
  state.spend.transactionDetails?.transaction;

export const currentTransactionIdSelector = (state: RootState) =>
  state.spend.transactionDetails?.transaction.gpsTransactionId;
