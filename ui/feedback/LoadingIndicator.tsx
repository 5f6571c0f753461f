import { Platform, StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { type ColorMode, colors } from '@/shared/theme/colors';
import { Glyph } from '../icons/Glyph';
import { glyphs } from '../icons/glyphs';
import { Icon } from '../icons/Icon';
import { Box } from '../layout/Box';

interface LoadingIndicatorProps {
  /** Fills its parent with the mark in the middle. */
  fullscreen?: boolean;
  /** Gives the full screen a background, which is transparent otherwise. */
  colorMode?: ColorMode;
  testID?: string;
}

export function LoadingIndicator({
  fullscreen = false,
  colorMode,
  testID = 'loading-indicator',
}: LoadingIndicatorProps) {
  const isMotionReduced = useReducedMotion();
  const mark = (
    <Box
      width={SIZE}
      height={SIZE}
      centered
      justifyContent="center"
      // iOS reads the label out only with this. On Android it would make the keyboard's focus stop here.
      accessible={Platform.OS === 'ios'}
      role="progressbar"
      aria-label="Loading"
      testID={testID}
    >
      <Icon name="VarboLogoV" color="green" colorMode="dark" width={21} height={32} />
      <Animated.View style={[StyleSheet.absoluteFill, !isMotionReduced && TURNING]}>
        <Glyph {...RING} color={colors.green.dark} width={SIZE} height={SIZE} />
      </Animated.View>
    </Box>
  );
  if (!fullscreen) return mark;
  return (
    <Box expanded centered justifyContent="center" colorMode={colorMode}>
      {mark}
    </Box>
  );
}

const SIZE = 60;

/** Cuts off the icon's empty margin: the ring becomes larger and keeps clear of the brand's mark within. */
const RING = { ...glyphs.Loader, viewBox: '2.5 2.5 19 19', strokeWidth: 0.9 };

const TURNING = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
