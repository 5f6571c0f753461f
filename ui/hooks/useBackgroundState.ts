import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

/** Tells a screen when the app comes back from the background, and when it goes there. */
export function useBackgroundState(onForeground?: () => void, onBackground?: () => void) {
  const wasInBackground = useRef(AppState.currentState === 'background');

  const handleChange = useEffectEvent((state: string) => {
    if (state === 'background') {
      wasInBackground.current = true;
      onBackground?.();
    } else if (state === 'active' && wasInBackground.current) {
      wasInBackground.current = false;
      onForeground?.();
    }
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => handleChange(state));
    return () => subscription.remove();
  }, []);
}
