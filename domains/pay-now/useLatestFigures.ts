import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import {
  fetchDebitCardDetails,
  fetchTransactionDetail,
  fetchTransactionHistory,
} from '@/state/customer/actions';
import { transactionHistoryRequestSelector } from '@/state/customer/purchaseSelectors';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { type PaymentSubject, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { useWhen } from '@/ui/hooks/useWhen';

/**
 * Fetches what is owed, and the card that pays: when a payment sheet opens, and when the customer comes back to the app,
 * since they may have paid elsewhere.
 */
export function useLatestFigures(subject: PaymentSubject) {
  const dispatch = useDispatch();
  const isOfSeveral = subject === SEVERAL_PURCHASES;
  const { loadingKey } = isOfSeveral ? fetchTransactionHistory : fetchTransactionDetails;
  const { success, error } = useRequestState(loadingKey);
  // All lists of purchases share that loading state. This is the state of the list that is needed here.
  const list = useSelector(transactionHistoryRequestSelector);
  const isPaying = useSelector(payNowLoadingSelector);
  const isCardAwaited = useLoading(fetchDebitCardDetails.loadingKey);
  /** What was fetched before the sheet opened, or before the customer came back, doesn't count. */
  const [isAsked, setIsAsked] = useState(false);

  const refresh = () => {
    dispatch(
      isOfSeveral
        ? fetchTransactionHistory.start({ page: 1 })
        : fetchTransactionDetails.start({ gpsTransactionId: subject }),
    );
    // The page behind the sheet says how much is overdue.
    if (isOfSeveral) dispatch(fetchTransactionDetail.start());
    dispatch(fetchDebitCardDetails.start({ silent: true }));
    setIsAsked(true);
  };
  useWhen(!isAsked && !isPaying, refresh);
  // A payment isn't disturbed: the customer may come back from their bank's app. The figures wait until it has ended.
  useBackgroundState(() => (isPaying ? setIsAsked(false) : refresh()));
  // If another list has come, the connection is back.
  useWhen(isOfSeveral && success && list === 'failed', refresh);

  const hasSucceeded = isOfSeveral ? !list : success;
  const hasFailed = isOfSeveral ? list === 'failed' : error;
  return { isUpToDate: isAsked && hasSucceeded && !isCardAwaited, hasFailed: isAsked && hasFailed, refresh };
}
