import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import type { ColorMode } from '@/shared/theme/colors';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';

interface ProgressBarProps {
  totalStages: number;
  currentStage?: number;
  /** The stage that the fill starts from; by default the one just before or after `currentStage`. */
  previousStage?: number;
  animated?: boolean;
  colorMode?: ColorMode;
  style?: StyleProp<ViewStyle>;
}

/** A horizontal bar whose fill slides in from the left. */
export function ProgressBar({
  totalStages,
  currentStage = 1,
  previousStage,
  animated = true,
  colorMode = 'light',
  style,
}: ProgressBarProps) {
  const { colors } = useTheme();
  const lastStage = useRef(0);
  const fill = useSharedValue(0);
  // 101% of the width instead of 100%, or the edge of the fill would show in an empty bar.
  const fillStyle = useAnimatedStyle(() => ({ transform: [{ translateX: `${101 * fill.get() - 101}%` }] }));

  useEffect(() => {
    const partOf = (stage: number) => Math.min(Math.max(stage / totalStages, 0), 1);
    const stageBeside = currentStage + (lastStage.current > currentStage ? 1 : -1);
    lastStage.current = currentStage;
    if (!animated) {
      fill.set(partOf(currentStage));
      return;
    }
    fill.set(partOf(previousStage ?? stageBeside));
    fill.set(withSpring(partOf(currentStage), SPRING));
  }, [animated, currentStage, previousStage, totalStages, fill]);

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
