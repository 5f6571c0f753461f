import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** A handler that returns true keeps the device from going back by itself. */
export function useAndroidBackButton(handler: () => boolean | undefined) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler]);
}
