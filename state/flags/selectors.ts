import type { FlagKey } from '@/services/flags/flagKeys';
import { mockFlagsSelector } from '@/state/mock/selectors';
import { flagsStateSelector, type RootState } from '@/state/rootState';
import type { FlagsState } from './types';

/** A developer's override wins over what the flag service says. */
export function generateFlagSelector<Key extends FlagKey>(key: Key) {
  return (state: RootState): FlagsState[Key] =>
    mockFlagsSelector(state)[key] ?? flagsStateSelector(state)[key];
}
