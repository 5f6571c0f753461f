import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { takeBrowserBack } from '../browserBack';
import type { AboveAllProps } from './AboveAll';

/** While these pages are open, the rest of the app takes neither taps nor the keyboard. */
export function AboveAll({ onBack, title, children }: AboveAllProps) {
  const area = useRef<HTMLDivElement>(null);
  const back = useEffectEvent(onBack);

  useLayoutEffect(() => {
    const place = area.current?.parentElement;
    if (!place) return;
    const setInert = (isInert: boolean) => {
      for (const each of place.children) if (each !== area.current) each.toggleAttribute('inert', isInert);
    };
    // What the app adds while the pages are open, such as a hint, must not take taps either.
    const observer = new MutationObserver(() => setInert(true));
    observer.observe(place, { childList: true });
    setInert(true);
    area.current?.focus();
    return () => {
      observer.disconnect();
      setInert(false);
    };
  }, []);

  useEffect(() => {
    const listening = new AbortController();
    const goBack = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') back();
    };
    document.addEventListener('keyup', goBack, listening);
    takeBrowserBack(() => back(), listening.signal);
    return () => listening.abort();
  }, []);

  return (
    <div ref={area} role="dialog" aria-modal aria-label={title} tabIndex={-1} style={LOOK}>
      {children}
    </div>
  );
}

const LOOK = { position: 'fixed', inset: 0, display: 'flex', outline: 'none' } as const;
