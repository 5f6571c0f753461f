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

/** What stands in for a picture pulses until the time is up. Then it stays, and says its name. */
export function useWaitingLook(timeout: SharedValue<number>) {
  const isMotionReduced = useReducedMotion();
  const face = useSharedValue(0);
  const name = useSharedValue(0);
  useAnimatedReaction(
    () => timeout.get() > 0.99,
    (isOver, wasOver) => {
      if (isOver === wasOver) return;
      const stands = isOver || isMotionReduced;
      face.set(
        stands ? withTiming(1) : withSequence(withTiming(0), withRepeat(withTiming(1, PULSE), -1, true)),
      );
      name.set(withTiming(isOver ? 1 : 0));
    },
  );
  return {
    face: useAnimatedStyle(() => ({ opacity: face.get() })),
    name: useAnimatedStyle(() => ({ opacity: name.get() })),
    /** The picture lies over it: nobody sees it pulse. */
    rest: () => face.set(withTiming(1)),
  };
}
