import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { customerSpendRetailerIdSelector } from '@/state/customer/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';

/**
 * Whether the card is enabled for this purchase. The store holds a single spend record, which other screens fetch for
 * other shops: until it is about this shop again, a card that was enabled here counts as enabled.
 */
export function useUnlockState(retailerId?: number) {
  const isActive = useSelector(unlockActiveSelector);
  const isSpendHere = useSelector(customerSpendRetailerIdSelector) === retailerId;
  const { success } = useRequestState(fetchCustomerSpend.loadingKey);
  const isKnown = isSpendHere && success;

  const [wasActive, setWasActive] = useState(false);
  if (isKnown && isActive && !wasActive) setWasActive(true);

  return {
    isSpendHere,
    unlockActive: wasActive || (isSpendHere && isActive),
    /** The purchase was made, or the time for it has run out. */
    hasEnded: isKnown && wasActive && !isActive,
  };
}
