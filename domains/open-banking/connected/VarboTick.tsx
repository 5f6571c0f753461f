import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Path, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';

interface VarboTickProps {
  state: 'loading' | 'tick';
}

/** A ring that turns around Varbo's logo. At the end it closes, covers the logo and becomes a tick. */
export function VarboTick({ state }: VarboTickProps) {
  const isMotionReduced = useReducedMotion();
  const end = useSharedValue(THREE_QUARTERS);
  const cover = useSharedValue(0);
  const tickProgress = useSharedValue(0);

  useWhen(state === 'tick', () => {
    end.set(withTiming(1, { duration: CLOSING }));
    cover.set(withDelay(CLOSING, withTiming(1, { duration: COVERING })));
    tickProgress.set(
      withDelay(CLOSING + COVERING, withTiming(1, { duration: 300, easing: Easing.inOut(Easing.cubic) })),
    );
  });

  const ring = useAnimatedProps(() => ({
    strokeDashoffset: RING_LENGTH * (1 - end.get()),
  }));
  const disc = useAnimatedStyle(() => ({ opacity: cover.get() }));
  const tick = useAnimatedProps(() => ({
    strokeDashoffset: TICK_LENGTH * (1 - tickProgress.get()),
    // At zero length the line's round ends would still draw a dot, so it is hidden.
    strokeOpacity: tickProgress.get() > 0 ? 1 : 0,
  }));

  return (
    <Box width={SIZE} height={SIZE} centered justifyContent="center" aria-hidden>
      <Icon name="VarboLogoV" color="varboGreen" width={20} height={30} />
      <Animated.View style={[StyleSheet.absoluteFill, !isMotionReduced && TURNING]}>
        <Svg width={SIZE} height={SIZE}>
          <AnimatedCircle
            cx={32}
            cy={32}
            r={30}
            fill="none"
            stroke={colors.varboGreen}
            strokeWidth={2}
            strokeLinecap="round"
            strokeDasharray={[RING_LENGTH, RING_LENGTH]}
            animatedProps={ring}
          />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.disc, disc]} />
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <AnimatedPath
          d="M18 34l9.5 12L45 20"
          fill="none"
          stroke={colors.white}
          strokeWidth={5.2}
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeDasharray={[TICK_LENGTH, TICK_LENGTH]}
          animatedProps={tick}
        />
      </Svg>
    </Box>
  );
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedPath = Animated.createAnimatedComponent(Path);

const SIZE = 64;
const THREE_QUARTERS = 0.75;
const RING_LENGTH = 2 * Math.PI * 30;
const TICK_LENGTH = 48;

/** How long the ring takes to close, in milliseconds. */
const CLOSING = 500;
const COVERING = 300;

const TURNING = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  disc: { ...StyleSheet.absoluteFill, margin: 1, borderRadius: 31, backgroundColor: colors.varboGreen },
});
