import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useIsCovered } from '../overlays/Beneath';

/** A handler that returns true keeps the device from going back. It isn't called while a dialog covers its screen. */
export function useAndroidBackButton(handler: () => boolean | undefined) {
  const isCovered = useIsCovered();

  useEffect(() => {
    if (isCovered) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler, isCovered]);
}
