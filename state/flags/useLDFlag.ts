import { useDispatch, useSelector } from 'react-redux';
import type { FlagKey } from '@/services/flags/flagKeys';
import { fetchSingleFeatureFlag } from './actions';
import { generateFlagSelector } from './selectors';
import type { FlagValue } from './types';
import { useLDFlagListener } from './useLDFlagListener';

/** The flag's value, followed while the screen is mounted. Unset (off) before the first fetch. */
export function useLDFlag<Key extends FlagKey>(flag: Key, defaultValue?: FlagValue<Key>) {
  const dispatch = useDispatch();
  useLDFlagListener([flag], () => dispatch(fetchSingleFeatureFlag.start({ flag, defaultValue })));
  return useSelector(generateFlagSelector(flag));
}
