import { type Ref, useEffect, useRef } from 'react';

/** One reference for an element that several owners want to hold. */
export function useCombinedRefs<Element>(...owners: (Ref<Element> | undefined)[]) {
  const combined = useRef<Element>(null);

  useEffect(() => {
    for (const owner of owners) {
      if (typeof owner === 'function') owner(combined.current);
      else if (owner) owner.current = combined.current;
    }
  });
  return combined;
}
