import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Calls the handler when the app leaves the foreground and when it comes back. */
export function useAppStateHook(handler: (state: AppStateStatus) => void) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', handler);
    return () => subscription.remove();
  }, [handler]);
}
