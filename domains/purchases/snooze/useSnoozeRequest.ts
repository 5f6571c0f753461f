import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { snoozeRequestSelector } from '@/state/spend/snooze/selectors';
import { SNOOZE_FEE_NOT_PAID } from '@/state/spend/snooze/types';

export type SnoozeOutcome = 'done' | 'noFunds' | 'refused' | 'unknown';

function readFailure({ errorCode, serverError }: Record<string, unknown> = {}): SnoozeOutcome {
  if (errorCode === SNOOZE_FEE_NOT_PAID) return 'noFunds';
  return serverError ? 'unknown' : 'refused';
}

/** Snoozes one purchase, and tells how that goes. Another one's snooze only makes it wait. */
export function useSnoozeRequest(gpsTransactionId: PurchaseId) {
  const dispatch = useDispatch();
  const last = useSelector(snoozeRequestSelector);
  const { loading, success, error, additionalData } = useRequestState(postSnoozePayment.loadingKey);
  const isOwn = last?.gpsTransactionId === gpsTransactionId;

  const outcome = (success && 'done') || (error && readFailure(additionalData)) || undefined;
  return {
    isRunning: loading,
    outcome: isOwn ? outcome : undefined,
    /** What was snoozed, or not. */
    isEntireLoan: last?.entireLoan ?? false,
    snooze: (entireLoan: boolean) => dispatch(postSnoozePayment.start({ gpsTransactionId, entireLoan })),
  };
}
