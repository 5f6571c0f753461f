import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/shared/navigation/navigation';

/** Calls `onLeft` when the customer leaves the screen around the component or, if there is none, the one in front. */
export function useScreenLeft(onLeft: () => void) {
  const screen = useContext(NavigationContext);
  const left = useEffectEvent(onLeft);

  useEffect(() => {
    if (screen) return screen.addListener('blur', () => left());
    const inFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
    let route = inFront();
    return navigationRef.addListener('state', () => {
      if (route !== inFront()) left();
      route = inFront();
    });
  }, [screen]);
}
