import type { RootState } from '@/state/rootState';

export const annualStatementsSelector = (state: RootState) => state.spend.annualStatements;
