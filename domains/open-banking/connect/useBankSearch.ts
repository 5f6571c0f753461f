import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchOpenBankingInstitutions } from '@/state/settings/actions';
import { getOpenBankingInstitutions } from '@/state/settings/selectors';
import { useThrottleEffect } from '@/ui/hooks/useThrottleEffect';

/** The shortest time between two searches, in milliseconds. */
const BETWEEN_SEARCHES = 1000;

/** The banks to choose from, filtered by what the customer types. */
export function useBankSearch() {
  const dispatch = useDispatch();
  const { institutions = [] } = useSelector(getOpenBankingInstitutions);
  const { success, error } = useRequestState(fetchOpenBankingInstitutions.loadingKey);
  const [search, setSearch] = useState('');
  const [sought, setSought] = useState('');

  useEffect(() => {
    dispatch(fetchOpenBankingInstitutions.start());
  }, [dispatch]);

  useThrottleEffect(() => setSought(toId(search)), BETWEEN_SEARCHES, [search]);

  return {
    banks: institutions.filter(({ id }) => id.includes(sought)),
    search,
    setSearch,
    isLoading: !success && !error,
    /** The fetch failed, and there are no banks from an earlier visit to choose from. */
    hasFailed: error && institutions.length === 0,
    retry: () => dispatch(fetchOpenBankingInstitutions.start()),
  };
}

/** Turns a typed name into a bank's id: "Coalport Bank" becomes "coalport-bank". */
const toId = (text: string) =>
  text
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu)
    ?.join('-') ?? '';
