import { memo, type ReactElement, useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from '../layout/Box';

/**
 * In a browser, a screen that is covered by another has no size. A recycling list that is drawn meanwhile forgets how
 * long it is, and with that where the customer was.
 */
export function DrawnInSight({ children }: { children: ReactElement }) {
  const view = useRef<HostInstance>(null);
  const [isInSight, setIsInSight] = useState(true);
  useEffect(() => {
    const element = view.current as HTMLElement | null;
    if (!element) return;
    const observer = new ResizeObserver(() => setIsInSight(element.clientHeight > 0));
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return (
    <Box ref={view} expanded>
      <Kept isInSight={isInSight}>{children}</Kept>
    </Box>
  );
}

const Kept = memo(
  ({ children }: { children: ReactElement; isInSight: boolean }) => children,
  (_, { isInSight }) => !isInSight,
);
