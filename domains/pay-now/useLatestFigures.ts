import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { transactionHistoryRequestSelector } from '@/state/customer/purchaseSelectors';
import { type PaymentSubject, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { useWhen } from '@/ui/hooks/useWhen';

/** Fetches what is owed, each time that somebody is about to pay. */
export function useLatestFigures(subject: PaymentSubject) {
  const dispatch = useDispatch();
  const isOfSeveral = subject === SEVERAL_PURCHASES;
  const { loadingKey } = isOfSeveral ? fetchTransactionHistory : fetchTransactionDetails;
  const { success, error } = useRequestState(loadingKey);
  // All lists of purchases share that loading state. This is the state of the list that is needed here.
  const list = useSelector(transactionHistoryRequestSelector);
  /** What was fetched before the sheet opened doesn't count. */
  const [isAsked, setIsAsked] = useState(false);

  const refresh = useCallback(() => {
    dispatch(
      isOfSeveral
        ? fetchTransactionHistory.start({ page: 1 })
        : fetchTransactionDetails.start({ gpsTransactionId: subject }),
    );
    setIsAsked(true);
  }, [dispatch, isOfSeveral, subject]);
  useEffect(refresh, [refresh]);
  // If another list has come, the connection is back.
  useWhen(isOfSeveral && success && list === 'failed', refresh);

  if (!isOfSeveral) return { isUpToDate: success, hasFailed: error, refresh };
  return { isUpToDate: isAsked && !list, hasFailed: isAsked && list === 'failed', refresh };
}
