import type { RootState } from '../rootState';

export const generateFlagSelector = (key: string) => (state: RootState) =>
  (state.flags as Record<string, unknown>)[key];
