import { useState } from 'react';
import { css, useReducedMotion } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import type { SpacingKey } from '@/shared/theme/spacing';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';

interface UndeterminedProgressBarProps {
  mh?: SpacingKey;
  mv?: SpacingKey;
  /** How long one sweep of the bar takes, in milliseconds. */
  animationDuration?: number;
}

/** A bar that runs through its track, over and over, and gets shorter on its way. */
export function UndeterminedProgressBar({
  mh = 'm',
  mv = 'm',
  animationDuration = 1500,
}: UndeterminedProgressBarProps) {
  const { colors } = useTheme();
  const isMotionReduced = useReducedMotion();
  const [trackWidth, setTrackWidth] = useState(0);
  return (
    <Box
      height={4}
      mh={mh}
      mv={mv}
      centered
      alignSelf="stretch"
      overflow="hidden"
      backgroundColor={colors.lightGrey}
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      accessible
      role="progressbar"
      aria-label="Loading"
    >
      <AnimatedBox
        width={BAR_WIDTH}
        height={4}
        backgroundColor={colors.green.dark}
        style={!isMotionReduced && trackWidth > 0 && sweepThrough(trackWidth, animationDuration)}
      />
    </Box>
  );
}

const BAR_WIDTH = 150;

/** Moves the bar from edge to edge. Without the animation, it stands in the middle of the track. */
function sweepThrough(trackWidth: number, animationDuration: number) {
  const beyondEdge = (trackWidth + BAR_WIDTH) / 2;
  return {
    animationName: css.keyframes({
      from: { transform: [{ translateX: -beyondEdge }, { scaleX: 1 }] },
      to: { transform: [{ translateX: beyondEdge }, { scaleX: 0.01 }] },
    }),
    animationDuration,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as const;
}
