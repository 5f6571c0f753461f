import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { completeAuthDetails } from '@/state/auth/actions';

/**
 * The state of a request that lets the customer into the app. After its success it still counts as under way: the
 * session is then completed, and the customer waits until the app takes the place of this screen.
 */
export function useRequestIntoApp(loadingKey: string) {
  const isLoading = useLoading(loadingKey);
  const { success, error } = useRequestState(loadingKey);
  const completion = useRequestState(completeAuthDetails.loadingKey);
  return { isUnderWay: isLoading || (success && !completion.error), success, error };
}
