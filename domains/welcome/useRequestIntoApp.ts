import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { completeAuthDetails } from '@/state/auth/actions';

/**
 * How a request goes whose success leads into the app. The session is completed then, and until the app's scene takes
 * this screen away there is nothing to do on it but to wait.
 */
export function useRequestIntoApp(loadingKey: string) {
  const isLoading = useLoading(loadingKey);
  const { success, error } = useRequestState(loadingKey);
  const completion = useRequestState(completeAuthDetails.loadingKey);
  return { isUnderWay: isLoading || (success && !completion.error), success, error };
}
