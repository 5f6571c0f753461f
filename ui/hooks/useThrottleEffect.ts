import { useEffect, useEffectEvent, useRef } from 'react';

/** While the dependencies change, runs the action with their latest values, at most once in `delay` milliseconds. */
export function useThrottleEffect(action: () => void, delay: number, dependencies: unknown[] = []): void {
  const lastRun = useRef<number>(undefined);
  const run = useEffectEvent(() => {
    lastRun.current = Date.now();
    action();
  });
  useEffect(() => {
    lastRun.current ??= Date.now();
    const timer = setTimeout(run, lastRun.current + delay - Date.now());
    return () => clearTimeout(timer);
  }, [delay, ...dependencies]);
}
