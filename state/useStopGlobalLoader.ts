import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { globalLoaderRequest, globalLoaderSelector } from '@/state/globalLoader';
import type { RootState } from '@/state/rootState';

/** For a screen that shows how something ended: the screen that began it may have left the loading overlay on. */
export function useStopGlobalLoader() {
  const { dispatch, getState } = useStore<RootState>();
  useEffect(() => {
    if (globalLoaderSelector(getState())) dispatch(globalLoaderRequest(false));
  }, [dispatch, getState]);
}
