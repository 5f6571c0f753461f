import type { RootState } from '@/state/rootState';

export const pending3DSPurchaseChallengesSelector = (state: RootState) => state.spend.purchaseChallenges;
