import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchTransactionDetail, fetchTransactionHistory } from '@/state/customer/actions';
import {
  customerHasOpenTransactionsSelector,
  customerTransactionHistorySelector,
  transactionHistoryRequestSelector,
} from '@/state/customer/purchaseSelectors';
import { useWhen } from '@/ui/hooks/useWhen';

type Stage = 'list' | 'loading' | 'failed' | 'nothing due';

/** What is still to be paid is fetched anew each time the tab comes to the front, and when another day has begun. */
export function useUpcomingPurchases(today: string) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const hasOpenPurchases = useSelector(customerHasOpenTransactionsSelector);
  const isKnown = useSelector(customerTransactionHistorySelector) !== undefined;
  const { error } = useRequestState(fetchTransactionHistory.loadingKey);
  // The error may be that of another list of purchases.
  const hasFailed = useSelector(transactionHistoryRequestSelector) === 'failed' && error;

  const refresh = useCallback(() => {
    dispatch(fetchTransactionHistory.start({ page: 1 }));
    // Tells how much is overdue.
    dispatch(fetchTransactionDetail.start({ silent: true }));
  }, [dispatch]);
  // On a new day other payments are due or overdue.
  useWhen(isFocused && today, refresh);

  const stage = (): Stage => {
    if (hasOpenPurchases) return 'list';
    if (hasFailed) return 'failed';
    return isKnown ? 'nothing due' : 'loading';
  };
  return { stage: stage(), refresh };
}
