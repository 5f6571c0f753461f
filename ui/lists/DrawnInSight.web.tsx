import { type ReactElement, useEffect, useRef, useState } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from '../layout/Box';
import { Still } from '../layout/Still';

/**
 * Keeps a recycling list from being drawn again while another screen covers it. In a browser a covered list has no
 * size: drawn then, it would forget how long it is and how far the customer has scrolled.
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
      <Still isStill={!isInSight}>{children}</Still>
    </Box>
  );
}
