import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { DebitCard } from '@/shared/domain/customerRecords';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchDebitCardDetails } from './actions';
import { customerDebitCardSelector } from './selectors';

/** The linked debit card, which is fetched where it isn't known yet, and whether it is on its way. */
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
