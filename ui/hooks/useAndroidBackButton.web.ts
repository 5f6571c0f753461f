import { useEffect, useEffectEvent } from 'react';
import { hearBrowserBack } from '@/platform/browserBack';
import { useIsCovered } from '../overlays/Beneath';

/** In a browser, the browser's own back button calls the handler. */
export function useAndroidBackButton(handler: () => boolean | undefined) {
  const isCovered = useIsCovered();
  const handle = useEffectEvent(handler);

  useEffect(() => {
    if (isCovered) return;
    const listening = new AbortController();
    hearBrowserBack(() => handle(), listening.signal);
    return () => listening.abort();
  }, [isCovered]);
}
