import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { fetchCustomerDetails, fetchVirtualCard } from '@/state/customer/actions';
import { customerVirtualCardSelector } from '@/state/customer/selectors';

/**
 * The card as the store holds it: the same record until what it says changes. It is fetched where it is missing. One
 * without a token waits for a verified e-mail, of which the customer's details tell.
 */
export function useVirtualCard() {
  const dispatch = useDispatch();
  const virtualCard = useSelector(customerVirtualCardSelector, shallowEqual);

  useEffect(() => {
    if (!virtualCard) dispatch(fetchVirtualCard.start());
    else if (!virtualCard.publicToken) dispatch(fetchCustomerDetails.start());
  }, [dispatch, virtualCard]);

  return virtualCard;
}
