import { useSelector } from 'react-redux';
import type { FlagKey } from '@/services/flags/flagKeys';
import type { FlagValue } from '@/state/flags/types';
import { mockFlagsSelector } from '@/state/mock/selectors';
import { flagsStateSelector } from '@/state/rootState';

/** The flags whose key contains `search`, sorted by key, with the values that the app goes by. */
export function useFlags(search: string) {
  const flags = { ...useSelector(flagsStateSelector), ...useSelector(mockFlagsSelector) };
  return (Object.entries(flags) as [FlagKey, FlagValue][])
    .filter(([key]) => key.toLowerCase().includes(search.toLowerCase()))
    .sort(([one], [other]) => one.localeCompare(other));
}
