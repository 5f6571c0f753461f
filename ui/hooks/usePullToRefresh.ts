import { useState } from 'react';
import { useLoading } from '@/shared/store/useRequestState';

/** For the control of a list that is pulled down: it turns until the operation that this starts has ended. */
export function usePullToRefresh(loadingKey: string, refresh: () => void) {
  const isLoading = useLoading(loadingKey);
  const [refreshing, setRefreshing] = useState(false);
  if (refreshing && !isLoading) setRefreshing(false);

  const onRefresh = () => {
    refresh();
    setRefreshing(true);
  };
  return { refreshing, onRefresh };
}
