import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { NumericFlag } from '@/services/flags/flagKeys';
import { ddWarn } from '@/services/logging';
import { navigationRef } from '@/shared/navigation/navigation';
import { generateFlagSelector } from '@/state/flags/selectors';

const warnTimeoutSelector = generateFlagSelector(NumericFlag.MOBILE_LOADING_OVERLAY_WARN_TIMEOUT);

/** Reports a loader that keeps the customer waiting, with the screen on which it came up. */
export function useSlowLoaderWarning(isLoaderOn: boolean) {
  const timeout = useSelector(warnTimeoutSelector);

  useEffect(() => {
    const route = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name;
    if (!isLoaderOn || !timeout || !route) return;
    const warn = () => ddWarn(`Loading overlay shown for more than ${timeout}ms on screen ${route}`);
    const timer = setTimeout(warn, timeout);
    return () => clearTimeout(timer);
  }, [isLoaderOn, timeout]);
}
