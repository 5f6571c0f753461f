import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { clearHelpCenterSearch, searchHelpCenter } from '@/state/customer/actions';
import { helpCenterSearchResultSelector } from '@/state/customer/selectors';

const SHORTEST_PHRASE = 3;

/** Searches the help centre with each letter. Articles found for an earlier phrase are never shown. */
export function useHelpSearch() {
  const dispatch = useDispatch();
  const [phrase, setPhrase] = useState('');
  const matches = useSelector(helpCenterSearchResultSelector);
  const { loading, error } = useRequestState(searchHelpCenter.loadingKey);

  // Clears the articles only once the screen has slid away: until then they are still seen.
  useEffect(() => () => void dispatch(clearHelpCenterSearch()), [dispatch]);

  const search = (text: string) => {
    setPhrase(text);
    dispatch(text.length < SHORTEST_PHRASE ? clearHelpCenterSearch() : searchHelpCenter.start(text));
  };

  return {
    phrase,
    search,
    isLongEnough: phrase.length >= SHORTEST_PHRASE,
    matches,
    isSearching: loading,
    hasFailed: error,
  };
}

export type HelpSearch = ReturnType<typeof useHelpSearch>;
