import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import {
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  fetchTransactionDetail,
  fetchTransactionHistory,
} from '@/state/customer/actions';
import { transactionHistoryRequestSelector } from '@/state/customer/purchaseSelectors';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { type PaymentSubject, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { useWhen } from '@/ui/hooks/useWhen';

/** In milliseconds. A phone that has just been unlocked often has no connection for a moment. */
const TIME_TO_CONNECT = 2000;

/**
 * Fetches what is owed, and the card that pays: when a payment sheet opens, and when the customer comes back to the app,
 * since they may have paid elsewhere. What fails while the phone still connects is fetched again before it counts.
 */
export function useLatestFigures(subject: PaymentSubject) {
  const dispatch = useDispatch();
  const isOfSeveral = subject === SEVERAL_PURCHASES;
  const { loadingKey } = isOfSeveral ? fetchTransactionHistory : fetchTransactionDetails;
  const { success, error } = useRequestState(loadingKey);
  // All lists of purchases share that loading state. This is the state of the list that is needed here.
  const list = useSelector(transactionHistoryRequestSelector);
  const isPaying = useSelector(payNowLoadingSelector);
  const card = useRequestState(fetchDebitCardDetails.loadingKey);
  // If this fails, the customer is asked to link the card again.
  const enrolment = useRequestState(fetchDebitCardRelinkRequired.loadingKey);
  /** What was fetched before the sheet opened, or before the customer came back, doesn't count. */
  const [isAsked, setIsAsked] = useState(false);
  /** The customer is `back` until the phone has had its time to connect. */
  const [place, setPlace] = useState<'here' | 'away' | 'back'>('here');

  const refresh = () => {
    dispatch(
      isOfSeveral
        ? fetchTransactionHistory.start({ page: 1, silent: true })
        : fetchTransactionDetails.start({ gpsTransactionId: subject, silent: true }),
    );
    // The page behind the sheet says how much is overdue.
    if (isOfSeveral) dispatch(fetchTransactionDetail.start({ silent: true }));
    dispatch(fetchDebitCardDetails.start({ silent: true }));
    if (enrolment.error) dispatch(fetchDebitCardRelinkRequired.start());
    setIsAsked(true);
  };
  useWhen(!isAsked && !isPaying, refresh);
  // A payment isn't disturbed: the customer may come back from their bank's app. The figures wait until it has ended.
  useBackgroundState(
    () => {
      setPlace('back');
      if (isPaying) setIsAsked(false);
      else refresh();
    },
    () => setPlace('away'),
  );
  // If another list has come, the connection is back.
  useWhen(isOfSeveral && success && list === 'failed', refresh);

  const hasSucceeded = isOfSeveral ? !list : success;
  const hasFailed = isAsked && (isOfSeveral ? list === 'failed' : error);
  const isCardInDoubt = card.error || enrolment.error;
  const settle = useEffectEvent(() => {
    // The first try may have failed, or got lost.
    if (isAsked && !isPaying && (!hasSucceeded || isCardInDoubt)) refresh();
    setPlace('here');
  });
  useEffect(() => {
    if (place !== 'back') return;
    const timer = setTimeout(() => settle(), TIME_TO_CONNECT);
    return () => clearTimeout(timer);
  }, [place]);
  const isConnected = place === 'here';
  return {
    isUpToDate: isAsked && hasSucceeded && !card.loading && (isConnected || !isCardInDoubt),
    // A failure would take away the card's code that the customer has typed.
    hasFailed: hasFailed && isConnected,
    refresh,
  };
}
