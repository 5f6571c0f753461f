import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

interface DialArcsProps {
  size: number;
  strokeWidth: number;
  backgroundArcColor: string;
  arcColor: string;
  /** Which part of the arc is filled, from 0 to 1. More than 1 counts as 1. */
  share: number;
  loading: boolean;
}

/** Draws the arc, its filled part and, while `loading`, a halo that pulses around it. */
export function DialArcs({ size, strokeWidth, backgroundArcColor, arcColor, share, loading }: DialArcsProps) {
  const pulse = usePulse(loading);
  const fill = useSharedValue(0);
  useEffect(() => {
    fill.set(withTiming(Math.min(share, 1), { duration: 800 }));
  }, [share, fill]);

  const radius = size / 2 - strokeWidth;
  const length = Math.PI * radius;
  const start = 2 * strokeWidth;
  const arc = {
    d: `M${start} ${start + radius}a${radius} ${radius} 0 0 1 ${2 * radius} 0`,
    fill: 'none',
    strokeLinecap: 'round',
  } as const;

  const halo = useAnimatedProps(() => ({
    strokeOpacity: interpolate(pulse.get(), [0, 0.4, 1], [0.8, 0.5, 0]),
    strokeWidth: 4 * strokeWidth * pulse.get(),
  }));
  const filled = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - fill.get()),
    // At zero length the line's round ends would still draw a dot, so it is hidden.
    strokeOpacity: fill.get() > 0 ? 1 : 0,
  }));
  return (
    <Svg style={StyleSheet.absoluteFill} role="presentation">
      <Path {...arc} stroke={backgroundArcColor} strokeWidth={strokeWidth} />
      <AnimatedPath {...arc} stroke={backgroundArcColor} animatedProps={halo} />
      <AnimatedPath
        {...arc}
        stroke={arcColor}
        strokeWidth={strokeWidth}
        strokeDasharray={[length, length]}
        animatedProps={filled}
      />
    </Svg>
  );
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Runs from 0 to 1, again and again while the dial loads, and then to 1 a last time. */
function usePulse(isOn: boolean) {
  const isMotionReduced = useReducedMotion();
  const pulse = useSharedValue(isMotionReduced ? 1 : 0);
  useEffect(() => {
    if (isMotionReduced) return;
    if (isOn) {
      pulse.set(0);
      pulse.set(withRepeat(withTiming(1, { duration: 2200, easing: Easing.linear }), -1));
    } else {
      pulse.set(withTiming(1, { duration: 1500, easing: Easing.out(Easing.cubic) }));
    }
    return () => cancelAnimation(pulse);
  }, [isOn, isMotionReduced, pulse]);
  return pulse;
}
