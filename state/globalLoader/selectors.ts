import type { RootState } from '@/state/rootState';

export const globalLoaderSelector = (state: RootState) => state.globalLoader.globalLoader;
