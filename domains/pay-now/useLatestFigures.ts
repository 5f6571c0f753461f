import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { type PaymentSubject, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';

/** Fetches what is owed, each time that somebody is about to pay. */
export function useLatestFigures(subject: PaymentSubject) {
  const dispatch = useDispatch();
  const isOfSeveral = subject === SEVERAL_PURCHASES;
  const { loadingKey } = isOfSeveral ? fetchTransactionHistory : fetchTransactionDetails;
  const { success, error } = useRequestState(loadingKey);

  const refresh = useCallback(() => {
    dispatch(
      isOfSeveral
        ? fetchTransactionHistory.start({ page: 1 })
        : fetchTransactionDetails.start({ gpsTransactionId: subject }),
    );
  }, [dispatch, isOfSeveral, subject]);
  useEffect(refresh, [refresh]);

  return { isUpToDate: success, hasFailed: error, refresh };
}
