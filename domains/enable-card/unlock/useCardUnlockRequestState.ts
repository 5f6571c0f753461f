import { useRequestState } from '@/shared/store/useRequestState';
import { postUnlockRetailer, postUnlockVarboAnywhere } from '@/state/spend/unlock/actions';

/** How the unlock goes that was asked for while the screen is there: for a shop, or for anywhere. */
export function useCardUnlockRequestState() {
  const retailer = useRequestState(postUnlockRetailer.loadingKey);
  const anywhere = useRequestState(postUnlockVarboAnywhere.loadingKey);
  return {
    cardUnlocking: retailer.loading || anywhere.loading,
    cardUnlockError: retailer.error || anywhere.error,
  };
}
