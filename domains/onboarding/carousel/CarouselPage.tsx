import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { reachable } from '@/ui/layout/reachable';

interface CarouselPageProps {
  index: number;
  isShown: boolean;
  /** How far the pages are scrolled, counted in pages. */
  position: SharedValue<number>;
  children: ReactNode;
}

/** A page as wide as the window. While the next page comes in, this one moves at half speed and fades. */
export function CarouselPage({ index, isShown, position, children }: CarouselPageProps) {
  const { width } = useWindowDimensions();
  const isMotionReduced = useReducedMotion();
  const motion = useAnimatedStyle(() => {
    const gone = isMotionReduced ? 0 : Math.min(Math.max(position.get() - index, 0), 1);
    return { opacity: 1 - gone, transform: [{ translateX: (gone * width) / 2 }] };
  });
  return (
    <Box width={width} {...reachable(isShown)}>
      <AnimatedBox expanded style={motion}>
        {children}
      </AnimatedBox>
    </Box>
  );
}
