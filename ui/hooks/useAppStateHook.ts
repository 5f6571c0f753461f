import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Hears when the app goes to the background and when it comes back. */
export function useAppStateHook(handler: (state: AppStateStatus) => void) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', handler);
    return () => subscription.remove();
  }, [handler]);
}
