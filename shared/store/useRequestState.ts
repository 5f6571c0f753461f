import { useCallback, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { createLoadingSelector, type RequestEntry, type RequestSlice } from './requestState';

export function useRequestSelector(loadingKey: string): RequestEntry | undefined {
  return useSelector(({ request }: RequestSlice) => request[loadingKey]);
}

/**
 * Whether an operation is loading, has succeeded or has failed. An outcome from before the screen opened, or from
 * before the last `reset`, is not reported.
 */
export function useRequestState(loadingKey: string) {
  const store = useStore<RequestSlice>();
  const entry = useRequestSelector(loadingKey);
  const [past, setPast] = useState(entry);
  const reset = useCallback(() => setPast(store.getState().request[loadingKey]), [store, loadingKey]);

  const shown = entry === past && entry?.status !== 'REQUEST' ? undefined : entry;
  return {
    loading: shown?.status === 'REQUEST',
    success: shown?.status === 'SUCCESS',
    error: shown?.status === 'ERROR',
    additionalData: shown?.additionalData,
    reset,
  };
}

/** Whether at least one of the operations is in flight. */
export function useLoading(...loadingKeys: string[]): boolean {
  return useSelector(createLoadingSelector(loadingKeys));
}
