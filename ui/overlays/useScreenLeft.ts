import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/shared/navigation/navigation';

/** Tells when the customer goes elsewhere: from the screen around the component, or from whichever is in front. */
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
