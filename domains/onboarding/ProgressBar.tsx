import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import type { ColorMode } from '@/shared/theme/colors';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';

interface ProgressBarProps {
  totalStages: number;
  currentStage?: number;
  /** The stage that the fill starts from when the bar is first shown. */
  previousStage?: number;
  animated?: boolean;
  colorMode?: ColorMode;
  style?: StyleProp<ViewStyle>;
}

/** A horizontal bar whose fill slides to its stage. */
export function ProgressBar({
  totalStages,
  currentStage = 1,
  previousStage = currentStage,
  animated = true,
  colorMode = 'light',
  style,
}: ProgressBarProps) {
  const { colors } = useTheme();
  const partOf = (stage: number) => Math.min(Math.max(stage / totalStages, 0), 1);
  const part = partOf(currentStage);
  const fill = useSharedValue(partOf(previousStage));
  // 101% of the width instead of 100%, or the edge of the fill would show in an empty bar.
  const fillStyle = useAnimatedStyle(() => ({ transform: [{ translateX: `${101 * fill.get() - 101}%` }] }));

  useEffect(() => {
    fill.set(animated ? withSpring(part, SPRING) : part);
  }, [animated, part, fill]);

  return (
    <Box
      minHeight={4}
      overflow="hidden"
      backgroundColor={colorMode === 'dark' ? colors.paleGreen : colors.darkGrey}
      style={style}
    >
      <AnimatedBox height={4} backgroundColor={colors.emeraldGreen} style={fillStyle} />
    </Box>
  );
}

/** Moves the fill slowly and without overshooting. */
const SPRING = { stiffness: 87, damping: 121, mass: 1 };
