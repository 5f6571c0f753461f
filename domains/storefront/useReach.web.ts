import { useLayoutEffect, useRef } from 'react';

/** Lets a browser bring a whole list to the front without painting it anew. */
export function useReach(isReachable: boolean) {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (view.current) view.current.inert = !isReachable;
  }, [isReachable]);
  return { view, style: LAYER };
}

const LAYER = { willChange: 'opacity' };
