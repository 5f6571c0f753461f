import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RetailerSearchResult } from '@/shared/domain/retailerRecords';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchSearchRetailers } from '@/state/retailer/actions';
import { searchRetailersSelector } from '@/state/retailer/selectors';
import { useThrottleEffect } from '@/ui/hooks/useThrottleEffect';

const SHORTEST_TERM = 2;
/** Between two searches, in milliseconds. */
const PAUSE = 1000;

interface Search {
  term: string;
  /** What the store held from an earlier visit to the screen. It isn't shown. */
  before?: RetailerSearchResult;
}

/** Searches for what is typed, at most once in a second. */
export function useRetailerSearch() {
  const dispatch = useDispatch();
  const [searchTerm, setSearchTerm] = useState('');
  const [search, setSearch] = useState<Search>();
  const held = useSelector(searchRetailersSelector);
  const { loading, success, error } = useRequestState(fetchSearchRetailers.loadingKey);

  const start = () => {
    if (!searchTerm) return;
    setSearch({ term: searchTerm, before: search ? search.before : held });
    dispatch(fetchSearchRetailers.start(searchTerm));
  };
  useThrottleEffect(start, PAUSE, [searchTerm]);

  const isLongEnough = searchTerm.length >= SHORTEST_TERM;
  const isSearched = isLongEnough && searchTerm === search?.term;
  return {
    searchTerm,
    setSearchTerm,
    /** What the last answered search has found. */
    result: search && held !== search.before ? held : undefined,
    resultTerm: search?.term,
    isSearching: isLongEnough && loading,
    /** The typed term will be searched for in a moment. */
    isAboutToSearch: isLongEnough && !isSearched,
    isAnswered: isSearched && success,
    hasFailed: isSearched && error,
    searchAgain: start,
  };
}
