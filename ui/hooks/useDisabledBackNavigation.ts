import { useEffect } from 'react';

/** What the hook needs of a screen's navigation object. */
interface LeavableScreen {
  addListener(type: 'beforeRemove', listener: (event: { preventDefault(): void }) => void): () => void;
  isFocused(): boolean;
}

/**
 * Keeps the screen on its stack while it is in front, whatever tries to remove it. Before the screen can close, it has
 * to pass false as `enabled`.
 */
export function useDisabledBackNavigation(navigation: LeavableScreen, enabled = true) {
  useEffect(() => {
    if (!enabled) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (navigation.isFocused()) event.preventDefault();
    });
  }, [navigation, enabled]);
}
