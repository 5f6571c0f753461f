import { useEffect } from 'react';

/** What the hook needs of a screen's navigation object. */
interface LeavableScreen {
  addListener(type: 'beforeRemove', listener: (event: { preventDefault(): void }) => void): () => void;
  isFocused(): boolean;
}

/**
 * Keeps the screen on its stack while it is in front, whatever tries to remove it. A screen that has to leave passes
 * false first.
 */
export function useDisabledBackNavigation(navigation: LeavableScreen, enabled = true) {
  useEffect(() => {
    if (!enabled) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (navigation.isFocused()) event.preventDefault();
    });
  }, [navigation, enabled]);
}
