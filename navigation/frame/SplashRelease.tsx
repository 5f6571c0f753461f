import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { hideSplashScreen } from '@/state/app/actions';
import { appSplashScreenHiddenSelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';

/** Hides the splash screen once the screen that contains this component is drawn. */
export function SplashRelease() {
  const { getState, dispatch } = useStore<RootState>();

  useEffect(() => {
    if (!appSplashScreenHiddenSelector(getState())) dispatch(hideSplashScreen());
  }, [getState, dispatch]);

  return null;
}
