import type { ReactNode } from 'react';
import { LinearTransition } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { reachable } from '@/ui/layout/reachable';

interface BelowBannersProps {
  /** Keeps fingers, keyboards and screen readers away from the children. */
  blocked: boolean;
  children: ReactNode;
}

/** The part of the dashboard below the banners. It slides down when a banner comes, and up when one goes. */
export const BelowBanners = ({ blocked, children }: BelowBannersProps) => (
  <AnimatedBox expanded layout={LinearTransition} {...reachable(!blocked)}>
    {children}
  </AnimatedBox>
);
