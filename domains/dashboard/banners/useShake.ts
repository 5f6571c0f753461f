import { useRef } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const WAY = 5;
/** The least time between two shakes, in milliseconds. Taps in between do nothing. */
const PAUSE = 1000;

/** Shakes the banner that blocks the dashboard, when the customer taps on what is blocked. */
export function useShake() {
  const offset = useSharedValue(0);
  const lastTime = useRef(Number.NEGATIVE_INFINITY);
  const shakeStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  const shake = () => {
    const now = Date.now();
    if (now - lastTime.current < PAUSE) return;
    lastTime.current = now;
    offset.set(
      withSequence(
        withTiming(WAY, { duration: 250 }),
        withRepeat(withTiming(-WAY, { duration: 70 }), 4, true),
        withTiming(0, { duration: 150 }),
      ),
    );
  };
  return { shake, shakeStyle };
}
