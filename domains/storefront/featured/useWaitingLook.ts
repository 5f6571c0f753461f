import {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const PULSE = { duration: 2000, easing: Easing.out(Easing.quad) };

/** The tile behind a picture pulses until the picture is there. If time runs out first, it stops and shows the name. */
export function useWaitingLook(timeout: SharedValue<number>) {
  const isMotionReduced = useReducedMotion();
  const hasPicture = useSharedValue(false);
  const face = useSharedValue(0);
  useAnimatedReaction(
    () => hasPicture.get() || timeout.get() > 0.99,
    (stands, stood) => {
      if (stands === stood) return;
      const pulses = !stands && !isMotionReduced;
      face.set(
        pulses ? withSequence(withTiming(0), withRepeat(withTiming(1, PULSE), -1, true)) : withTiming(1),
      );
    },
  );
  return {
    face: useAnimatedStyle(() => ({ opacity: face.get() })),
    name: useAnimatedStyle(() => ({ opacity: withTiming(timeout.get() > 0.99 ? 1 : 0) })),
    /** To be called once the picture is there. It covers the tile, so the tile can stop pulsing. */
    rest: () => hasPicture.set(true),
  };
}
