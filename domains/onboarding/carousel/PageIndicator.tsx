import { useEffect } from 'react';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { ddWarn } from '@/services/logging';
import type { ColorMode, ColorName } from '@/shared/theme/colors';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { Dot, MARGIN, SIZE } from './Dot';

const SLOT = SIZE + 2 * MARGIN;

export interface PageIndicatorProps {
  /** How many pages there are. */
  size: number;
  index?: number;
  /** Whether the current page's dot glides to another page instead of jumping there. */
  animated?: boolean;
  color?: ColorName;
  colorMode?: ColorMode;
  /** How far the pages are scrolled, counted in pages. The dot follows it. */
  animatedValue?: SharedValue<number>;
}

/** A row of dots, one for each page. The current page's dot is twice as long as the others. */
export function PageIndicator({
  size,
  index = 0,
  animated = true,
  color,
  colorMode,
  animatedValue,
}: PageIndicatorProps) {
  const ownPosition = useSharedValue(0);
  const position = animatedValue ?? ownPosition;
  const isGuided = animatedValue !== undefined;

  useEffect(() => {
    if (isGuided) return;
    if (index < 0 || index >= size) ddWarn('Page indicator index out of bounds', { index, size });
    else ownPosition.set(animated ? withSpring(index) : index);
  }, [isGuided, index, size, animated, ownPosition]);

  const place = useAnimatedStyle(() => {
    const page = interpolate(position.get(), [0, size], [0, size], Extrapolation.CLAMP);
    const stretch = 1 - Math.abs(2 * (page % 1) - 1);
    return { transform: [{ translateX: SLOT * page - SIZE }, { scaleX: 1 + stretch }] };
  });

  return (
    <Box horizontal style={CENTRED} aria-hidden>
      {Array.from({ length: size }, (_, page) => (
        <Box
          // biome-ignore lint/suspicious/noArrayIndexKey: each dot stands for the page at its place.
          key={page}
          style={page < index && SHIFTED}
        >
          <Dot />
        </Box>
      ))}
      <AnimatedBox position="absolute" style={place}>
        <Dot current color={color} colorMode={colorMode} />
      </AnimatedBox>
    </Box>
  );
}

/** The longer dot sticks out of the row by this much, at its left. */
const CENTRED = { marginLeft: SIZE };
const SHIFTED = { transform: [{ translateX: -SIZE }] };
