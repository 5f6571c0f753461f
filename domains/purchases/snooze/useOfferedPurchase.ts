import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Transaction } from '@/shared/domain/customerRecords';
import { getTransactionState } from '@/shared/domain/transactionState';
import { withdrawSnooze } from '@/state/spend/snooze/actions';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { useWhen } from '@/ui/hooks/useWhen';
import { usePurchaseDetails } from '../usePurchaseDetails';

/**
 * The purchase of the snooze sheet as it is now. A refund, or a payment on another device, may have moved its dates
 * since the screen fetched it. It is fetched again when the sheet opens and, as long as a snooze `isOffered`, when the
 * app comes back.
 */
export function useOfferedPurchase(known: Transaction, isOffered: boolean) {
  const dispatch = useDispatch();
  const { gpsTransactionId } = known;
  const { details, refresh, isUpToDate, hasFailed } = usePurchaseDetails(gpsTransactionId);
  useBackgroundState(() => {
    if (isOffered) refresh();
  });

  const transaction = details?.transaction ?? known;
  const { closedPayment, hasSnoozedPayments } = getTransactionState(transaction);
  const [wasSnoozed] = useState(hasSnoozedPayments);
  const isSnoozedElsewhere = isOffered && hasSnoozedPayments && !wasSnoozed;
  // The screen behind the sheet still offers to snooze it.
  useWhen(isSnoozedElsewhere || (isOffered && closedPayment), () =>
    dispatch(withdrawSnooze(gpsTransactionId)),
  );

  return { transaction, isSnoozedElsewhere, refresh, isUpToDate, hasFailed };
}
