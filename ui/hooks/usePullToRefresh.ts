import { useState } from 'react';
import { useLoading } from '@/shared/store/useRequestState';

/** For the refresh control of a list: after a pull it turns until the operation of `loadingKey` has ended. */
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
