import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { fetchCustomerDetails, fetchVirtualCard } from '@/state/customer/actions';
import { customerVirtualCardSelector } from '@/state/customer/selectors';

/**
 * The card in the store, as the same object until one of its values changes. A missing card is fetched. If it has no
 * token yet, the customer's details are fetched: they tell whether the e-mail is verified, which the token needs.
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
