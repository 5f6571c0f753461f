import type { RootState } from '@/state/rootState';
import type { VIEWED_ITEM } from './types';

export const getViewedSelector = (item: VIEWED_ITEM) => (state: RootState) => state.viewed[item];
