import type { ReactNode } from 'react';
import { Platform, type ViewProps } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BlurBox } from '@/shared/ui/layout/BlurBox';
import { Box } from '@/shared/ui/layout/Box';
import { AnimatedHeaderBox, BoxWithOpacityContainer } from './dashboardBoxes';

interface StickyHeaderProps extends ViewProps {
  /** Where the head of a list stands before it is scrolled, in points. */
  top: number;
  /** How far it travels until it stays. */
  way: number;
  scrollY: SharedValue<number>;
  children: ReactNode;
}

/** Takes the place of a list's own head once that is scrolled away. */
export function StickyHeader({ top, way, scrollY, children, ...box }: StickyHeaderProps) {
  const insets = useSafeAreaInsets();
  const follow = useAnimatedStyle(() => {
    const y = scrollY.get();
    const corner = interpolate(y, [way - 5, way], [20, 0], 'clamp');
    return {
      display: y === 0 ? 'none' : 'flex',
      opacity: interpolate(y, [way - 5, way], [0, 1], 'clamp'),
      transform: [{ translateY: -Math.min(y, way) }],
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
    };
  });
  if (Platform.OS !== 'ios') {
    return (
      <AnimatedHeaderBox top={top} style={follow} {...box}>
        <Box colorMode="light">{children}</Box>
      </AnimatedHeaderBox>
    );
  }
  return (
    <AnimatedHeaderBox top={top - insets.top} style={follow} {...box}>
      <BlurBox blurType="materialLight">
        <BoxWithOpacityContainer paddingTop={insets.top}>{children}</BoxWithOpacityContainer>
      </BlurBox>
    </AnimatedHeaderBox>
  );
}
