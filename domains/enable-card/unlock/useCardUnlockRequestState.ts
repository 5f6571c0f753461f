import { useRequestState } from '@/shared/store/useRequestState';
import { postUnlockRetailer, postUnlockVarboAnywhere } from '@/state/spend/unlock/actions';

/** The state of the request to enable the card, at a shop or anywhere, unless it ended before the screen opened. */
export function useCardUnlockRequestState() {
  const retailer = useRequestState(postUnlockRetailer.loadingKey);
  const anywhere = useRequestState(postUnlockVarboAnywhere.loadingKey);
  return {
    cardUnlocking: retailer.loading || anywhere.loading,
    cardUnlockError: retailer.error || anywhere.error,
  };
}
