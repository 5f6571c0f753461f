import { useEffect, useRef } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';

/** After the first frame: a browser works out every view within anew for it. */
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

/** Lets a browser bring a whole list to the front without painting it anew. */
const LAYER = { willChange: 'opacity' };
