import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { fetchCustomerPlan, fetchUnmatchedRefunds } from '@/state/customer/actions';
import { customerIdvRequiredSelector, customerUnmatchedRefundsSelector } from '@/state/customer/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { useModal } from '@/ui/overlays/ModalProvider';
import { UnmatchedRefundsModal } from '../modals/refunds/UnmatchedRefundsModal';

/**
 * Asks the customer which purchases their refunds belong to: once after each start or sign-in, and again if new refunds
 * come after all were settled. It waits until the customer's plan has been fetched anew, since the plan tells whether
 * they have to prove their identity first.
 */
export function useUnmatchedRefunds(isFree: boolean) {
  const { showModal, hideModal } = useModal();
  const known = useSelector(customerUnmatchedRefundsSelector);
  useFetchMissing(fetchUnmatchedRefunds, known === undefined);
  const refunds = known ?? [];
  const isPlanKnown = useRequestSelector(fetchCustomerPlan.loadingKey)?.status === 'SUCCESS';
  const isIdentityAsked = useSelector(customerIdvRequiredSelector);
  const [isSeen, setSeen] = useState(false);
  const isAnyLeft = refunds.length > 0;
  if (isSeen && !isAnyLeft) setSeen(false);

  // A refund has no `matches` as long as the back end is still looking for its purchase.
  const areMatched = refunds.every(({ matches }) => Array.isArray(matches));
  const isDue = !isSeen && areMatched && refunds.some(({ matches }) => matches.length > 0);
  const isShown = isFree && isDue && isPlanKnown && !isIdentityAsked;
  useWhen(isShown, () => {
    setSeen(true);
    showModal(<UnmatchedRefundsModal refunds={refunds} onClose={hideModal} />);
  });
}
