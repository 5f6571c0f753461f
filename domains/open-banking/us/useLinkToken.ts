import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchOpenBankingLinkToken } from '@/state/openBanking/actions';
import { openBankingLinkTokenSelector } from '../openBankingSelectors';

/** Fetches a new link token, because a token from an earlier visit may have expired. */
export function useLinkToken() {
  const dispatch = useDispatch();
  const held = useSelector(openBankingLinkTokenSelector);
  const { success, error } = useRequestState(fetchOpenBankingLinkToken.loadingKey);

  useEffect(() => {
    dispatch(fetchOpenBankingLinkToken.start());
  }, [dispatch]);

  return { token: success ? held : undefined, isLoading: !success && !error };
}
