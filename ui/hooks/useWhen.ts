import { useEffect, useEffectEvent } from 'react';

/** Acts once each time that `cause` becomes true, or changes from one value to another. */
export function useWhen(cause: unknown, act: () => void) {
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (cause) actNow();
  }, [cause]);
}
