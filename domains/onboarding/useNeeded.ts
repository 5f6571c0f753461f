import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GROWING_PAUSES } from '@/shared/config/constants';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { isAppAwaySelector } from '@/state/app/selectors';
import { authTokenSelector } from '@/state/auth/selectors';

interface Fetching {
  loadingKey: string;
  start: () => UnknownAction;
}

/**
 * Fetches a record that the screen can't do without, and tries again after each attempt that brought nothing. The pauses
 * grow. After the longest one it gives up if `givesUp`, and otherwise goes on with pauses as long. Before the customer is
 * signed in there is no record, and nothing is fetched.
 */
export function useNeeded({ loadingKey, start }: Fetching, isNeeded: boolean, { givesUp = false } = {}) {
  const dispatch = useDispatch();
  const request = useRequestSelector(loadingKey);
  const isKnown = useSelector(authTokenSelector) !== undefined;
  const isAway = useSelector(isAppAwaySelector);

  /** How often it has tried again. */
  const repetitions = useRef(0);
  useEffect(() => {
    // A customer who comes back to the app shouldn't have to wait through a long pause.
    if (isAway) repetitions.current = 0;
    const pause = GROWING_PAUSES[repetitions.current] ?? (givesUp ? undefined : GROWING_PAUSES.at(-1));
    if (!isNeeded || !isKnown || isAway || request?.status === 'REQUEST' || pause === undefined) return;
    const ask = () => {
      if (request) repetitions.current += 1;
      dispatch(start());
    };
    const timer = setTimeout(ask, request ? pause : 0);
    return () => clearTimeout(timer);
  }, [dispatch, start, isNeeded, isKnown, isAway, request, givesUp]);
}
