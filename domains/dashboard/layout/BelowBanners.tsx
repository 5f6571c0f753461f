import type { ReactNode } from 'react';
import { LinearTransition } from 'react-native-reanimated';
import { useReach } from '@/ui/hooks/useReach';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface BelowBannersProps {
  /** Keeps fingers, keyboards and screen readers away from the children. */
  blocked: boolean;
  children: ReactNode;
}

/** The part of the dashboard below the banners. It slides down when a banner comes, and up when one goes. */
export function BelowBanners({ blocked, children }: BelowBannersProps) {
  const { view, style } = useReach(!blocked);
  return (
    <AnimatedBox expanded layout={LinearTransition} ref={view} aria-hidden={blocked} style={style}>
      {children}
    </AnimatedBox>
  );
}
