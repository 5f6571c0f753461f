import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { transactionDetailsSelector } from '@/state/spend/purchaseDetails/selectors';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';

/**
 * One purchase, fetched whenever its screen comes to the front. `details` is missing until the store holds it, and may
 * be older than the screen until it `isUpToDate`.
 */
export function usePurchaseDetails(gpsTransactionId: PurchaseId) {
  const dispatch = useDispatch();
  const held = useSelector(transactionDetailsSelector);
  const { success, error } = useRequestState(fetchTransactionDetails.loadingKey);
  // Must stay the same function: `useFocusEffect` fetches again for each new one.
  const refresh = useCallback(() => {
    dispatch(fetchTransactionDetails.start({ gpsTransactionId }));
  }, [dispatch, gpsTransactionId]);
  useFocusEffect(refresh);

  const details = held?.transaction.gpsTransactionId === gpsTransactionId ? held : undefined;
  return { details, refresh, isUpToDate: success, hasFailed: error };
}
