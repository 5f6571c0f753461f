import { useEffect, useEffectEvent } from 'react';
import { useIsCovered } from '../overlays/Beneath';

/** The browser's own back button takes the place of a phone's, where the browser tells of it and lets itself be kept. */
export function useAndroidBackButton(handler: () => boolean | undefined) {
  const isCovered = useIsCovered();
  const handle = useEffectEvent(handler);

  useEffect(() => {
    if (isCovered || !window.navigation) return;
    standOnPage(window.navigation);
    const keep = (event: NavigateEvent) => {
      // The app's own steps back come here too.
      const isPressed = event.navigationType === 'traverse' && event.userInitiated;
      if (isPressed && event.cancelable && handle()) event.preventDefault();
    };
    const listening = new AbortController();
    window.navigation.addEventListener('navigate', keep, listening);
    return () => listening.abort();
  }, [isCovered]);
}

/** Nothing keeps a browser from leaving the app at its first page. */
function standOnPage(navigation: Navigation) {
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before?.sameDocument) history.pushState(history.state, '');
}
