import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { fetchTransactionSnoozeAllowed } from '@/state/spend/snooze/actions';
import { useSnoozeConfig } from '@/state/spend/snooze/useSnoozeConfig';

/**
 * Asks the back end whether this purchase may be snoozed, whenever the screen comes to the front. Gives a function that
 * asks again.
 */
export function useSnoozeCheck(transactionId: PurchaseId) {
  const dispatch = useDispatch();
  const isEnabled = useSnoozeConfig()?.snoozeEnabled === true;
  const check = useCallback(() => {
    if (isEnabled) dispatch(fetchTransactionSnoozeAllowed.start({ transactionId }));
  }, [dispatch, isEnabled, transactionId]);
  useFocusEffect(check);
  return check;
}
