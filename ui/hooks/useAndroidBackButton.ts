import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useIsCovered } from '../overlays/Beneath';

/** A handler that returns true keeps the device from going back by itself. It waits while a dialog lies over it. */
export function useAndroidBackButton(handler: () => boolean | undefined) {
  const isCovered = useIsCovered();

  useEffect(() => {
    if (isCovered) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler, isCovered]);
}
