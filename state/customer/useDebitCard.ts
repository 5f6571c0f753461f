import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { DebitCard } from '@/shared/domain/customerRecords';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchDebitCardDetails } from './actions';
import { customerDebitCardSelector } from './selectors';

/** The linked debit card, and whether it is being fetched. A card that isn't in the store yet is fetched here. */
export function useDebitCard(): [card: DebitCard | undefined, isLoading: boolean] {
  const dispatch = useDispatch();
  const card = useSelector(customerDebitCardSelector);
  const isLoading = useLoading(fetchDebitCardDetails.loadingKey);
  const isKnown = card !== undefined;

  useEffect(() => {
    if (!isKnown) dispatch(fetchDebitCardDetails.start());
  }, [dispatch, isKnown]);

  return [card, isLoading];
}
