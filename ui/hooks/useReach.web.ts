import { useEffect, useRef } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';

/** Makes an unreachable view `inert`, after the next frame: the change makes a browser restyle all that is in it. */
export function useReach(isReachable: boolean) {
  const view = useRef<HTMLElement>(null);
  useEffect(() => {
    const apply = () => {
      if (view.current) view.current.inert = !isReachable;
    };
    return afterFrame(apply);
  }, [isReachable]);
  return { view, style: LAYER };
}

/** Gives the view a layer of its own, so that a browser can show a whole list again without painting it anew. */
const LAYER = { willChange: 'opacity' };
