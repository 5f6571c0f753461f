import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { authTokenSelector } from '@/state/auth/selectors';

/** How long to wait after a failed attempt, in milliseconds. */
const PAUSE_BETWEEN_TRIES = 4000;

interface Fetching {
  loadingKey: string;
  start: () => UnknownAction;
}

/**
 * Fetches a record that the screen can't do without, and tries again some seconds after an attempt that brought
 * nothing. Before the customer is signed in there is no record, and nothing is fetched. With `pauses`, there are as
 * many tries as pauses; otherwise it never gives up.
 */
export function useNeeded({ loadingKey, start }: Fetching, isNeeded: boolean, pauses?: number[]) {
  const dispatch = useDispatch();
  const request = useRequestSelector(loadingKey);
  const isKnown = useSelector(authTokenSelector) !== undefined;

  const tries = useRef(0);
  useEffect(() => {
    const pause = pauses ? pauses[tries.current] : PAUSE_BETWEEN_TRIES;
    if (!isNeeded || !isKnown || request?.status === 'REQUEST' || pause === undefined) return;
    const ask = () => {
      tries.current += 1;
      dispatch(start());
    };
    const timer = setTimeout(ask, request ? pause : 0);
    return () => clearTimeout(timer);
  }, [dispatch, start, isNeeded, isKnown, request, pauses]);
}
