import { useEffect, useEffectEvent } from 'react';

/** Acts once each time that `isDue` has become true, after the change has been drawn. */
export function useNextFrame(isDue: boolean, act: () => void) {
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (!isDue) return;
    const frame = requestAnimationFrame(() => actNow());
    return () => cancelAnimationFrame(frame);
  }, [isDue]);
}
