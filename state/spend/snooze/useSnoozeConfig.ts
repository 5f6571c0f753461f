import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchPriorSnoozeConfig } from './actions';
import { snoozePriorConfigSelector } from './selectors';

/** Whether this customer can snooze payments, and for which fee. Fetched here if it isn't known yet. */
export function useSnoozeConfig() {
  const isOffered = useLDFlag(BooleanFlag.SNOOZE_ENABLED) === true;
  const config = useSelector(snoozePriorConfigSelector);
  useFetchMissing(fetchPriorSnoozeConfig, isOffered && !config);
  return config;
}
