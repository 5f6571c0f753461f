import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useRequestState } from '@/shared/store/useRequestState';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchRecommendedSearch } from '@/state/retailer/actions';
import { recommendedSearchSelector } from '@/state/retailer/selectors';

/** Shops without a fee that are like the one shop that a search has found. Undefined until they have been fetched. */
export function useSuggestions(retailerId: number | undefined) {
  const dispatch = useDispatch();
  const isOn = useLDFlag(BooleanFlag.SEARCH_RECOMMENDATIONS);
  const suggestions = useSelector(recommendedSearchSelector);
  const { success, error } = useRequestState(fetchRecommendedSearch.loadingKey);

  useEffect(() => {
    if (isOn && retailerId) dispatch(fetchRecommendedSearch.start({ retailerId }));
  }, [isOn, retailerId, dispatch]);

  if (!isOn || !retailerId || error) return [];
  return success ? suggestions : undefined;
}
