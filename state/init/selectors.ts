import type { RootState } from '@/state/rootState';

export const appSDKsReadySelector = (state: RootState) => state.init.SDKReady;
