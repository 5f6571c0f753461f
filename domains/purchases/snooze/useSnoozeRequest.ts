import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { snoozeRequestSelector } from '@/state/spend/snooze/selectors';
import { readOutcome } from './useSnoozeTexts';

/** Snoozes one purchase, and tells how that goes. While another one is being snoozed, `isRunning` is true as well. */
export function useSnoozeRequest(gpsTransactionId: PurchaseId) {
  const dispatch = useDispatch();
  const last = useSelector(snoozeRequestSelector);
  const { loading, success, error, additionalData } = useRequestState(postSnoozePayment.loadingKey);
  const isOver = last?.gpsTransactionId === gpsTransactionId && (success || error);
  return {
    isRunning: loading,
    outcome: isOver ? readOutcome(success, additionalData) : undefined,
    /** The outcome is about all payments that are left, not the next one alone. */
    isEntireLoan: last?.entireLoan ?? false,
    snooze: (entireLoan: boolean) => dispatch(postSnoozePayment.start({ gpsTransactionId, entireLoan })),
  };
}
