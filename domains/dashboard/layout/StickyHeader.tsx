import type { ReactNode } from 'react';
import { Platform, type ViewProps } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { InView } from '@/domains/storefront/inView';
import { BlurBox } from '@/ui/layout/BlurBox';
import { Box } from '@/ui/layout/Box';
import { AnimatedHeaderBox, BoxWithOpacityContainer } from './dashboardBoxes';
import { useIsPast } from './useIsPast';

interface StickyHeaderProps extends ViewProps {
  /** Where the header stands before a list is scrolled, in points. */
  top: number;
  /** How far the header moves up with the list before it stays in place. */
  scrollDistance: number;
  /** Room for an iPhone's status bar, which the header reaches behind. */
  inset: number;
  scrollY: SharedValue<number>;
  children: ReactNode;
}

/** Takes the place of a list's own head once that is scrolled away. */
export function StickyHeader({ top, scrollDistance, inset, scrollY, children, ...box }: StickyHeaderProps) {
  const follow = useAnimatedStyle(() => {
    const y = scrollY.get();
    const corner = interpolate(y, [scrollDistance - 5, scrollDistance], [20, 0], 'clamp');
    return {
      display: y === 0 ? 'none' : 'flex',
      opacity: interpolate(y, [scrollDistance - 5, scrollDistance], [0, 1], 'clamp'),
      transform: [{ translateY: -Math.min(y, scrollDistance) }],
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
    };
  });
  const content = <InView value={useIsPast(scrollY, scrollDistance)}>{children}</InView>;
  return (
    <AnimatedHeaderBox top={top} style={follow} {...box}>
      {Platform.OS === 'ios' ? (
        <BlurBox blurType="materialLight">
          <BoxWithOpacityContainer paddingTop={inset}>{content}</BoxWithOpacityContainer>
        </BlurBox>
      ) : (
        <Box colorMode="light">{content}</Box>
      )}
    </AnimatedHeaderBox>
  );
}
