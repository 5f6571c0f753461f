import type { ReactNode } from 'react';
import { LinearTransition } from 'react-native-reanimated';
import { useReach } from '@/ui/hooks/useReach';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface BelowBannersProps {
  /** No finger, keyboard or screen reader gets to it. */
  blocked: boolean;
  children: ReactNode;
}

/** Makes room for banners that come, and takes that of banners that go. */
export function BelowBanners({ blocked, children }: BelowBannersProps) {
  const { view, style } = useReach(!blocked);
  return (
    <AnimatedBox expanded layout={LinearTransition} ref={view} aria-hidden={blocked} style={style}>
      {children}
    </AnimatedBox>
  );
}
