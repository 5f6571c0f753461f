import type { RootState } from '@/state/rootState';

export const purchasesFilterSelector = (state: RootState) => state.spend.purchasesFilter;

export const transactionHistoryPageSelector = (state: RootState) => state.spend.transactionHistoryPage;

export const purchasesBannerDeletedSelector = (state: RootState) => state.spendPersist.purchasesBannerDeleted;
