import type { ReactNode } from 'react';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { FixedBalanceCardBox } from './dashboardBoxes';

interface BalanceCardPlaceProps {
  top: number;
  /** How far a list scrolls until it covers the card and the banners. */
  way: number;
  scrollY: SharedValue<number>;
  children: ReactNode;
}

/** The balance card drifts up and shrinks while a list scrolls over it. Pulled down, it grows. */
export function BalanceCardPlace({ top, way, scrollY, children }: BalanceCardPlaceProps) {
  const drift = useAnimatedStyle(() => {
    const covered = way && scrollY.get() / way;
    return {
      zIndex: covered > 0 ? -1 : 1,
      transform: [
        { translateY: interpolate(covered, [0, 1], [0, -way / 4], 'clamp') },
        { scale: interpolate(covered, [0, 1], [1, 0.95], { extrapolateRight: 'clamp' }) },
      ],
    };
  });
  return (
    <FixedBalanceCardBox top={top} style={drift}>
      {children}
    </FixedBalanceCardBox>
  );
}
