import { NavigationContext } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useContext, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { RequestSlice } from './requestState';
import { useRequestSelector } from './useRequestState';

interface Fetching {
  loadingKey: string;
  start: () => UnknownAction;
}

/**
 * Fetches a record that is missing from the store: when the component appears, whenever its screen comes to the front,
 * and when the record is removed. If a request for it is already running, another is only sent after that has failed.
 */
export function useFetchMissing({ loadingKey, start }: Fetching, isMissing: boolean) {
  const { dispatch, getState } = useStore<RequestSlice>();
  const isUnderWay = useRequestSelector(loadingKey)?.status === 'REQUEST';
  const screen = useContext(NavigationContext);
  const [visit, setVisit] = useState(0);
  const lastAskedIn = useRef<number>(undefined);

  useEffect(() => screen?.addListener('focus', () => setVisit((count) => count + 1)), [screen]);

  useEffect(() => {
    if (!isMissing) lastAskedIn.current = undefined;
    // If another component has only just sent the request, `isUnderWay` is still false, but `getState()` knows of it.
    if (!isMissing || isUnderWay || lastAskedIn.current === visit) return;
    lastAskedIn.current = visit;
    if (getState().request[loadingKey]?.status !== 'REQUEST') dispatch(start());
  }, [isMissing, isUnderWay, visit, dispatch, getState, loadingKey, start]);
}
