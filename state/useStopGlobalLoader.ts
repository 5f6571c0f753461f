import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { globalLoaderRequest, globalLoaderSelector } from '@/state/globalLoader';
import type { RootState } from '@/state/rootState';

/** Takes the loading overlay away when an outcome screen opens: the screen before may have left it on. */
export function useStopGlobalLoader() {
  const { dispatch, getState } = useStore<RootState>();
  useEffect(() => {
    if (globalLoaderSelector(getState())) dispatch(globalLoaderRequest(false));
  }, [dispatch, getState]);
}
