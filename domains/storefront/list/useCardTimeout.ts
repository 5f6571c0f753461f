import { useEffect } from 'react';
import {
  cancelAnimation,
  ReduceMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const WAIT = 10_000;

/** Moves from 0 to 1 ten seconds after the list has come to the front. A list that comes back sooner starts over. */
export function useCardTimeout(isInFront: boolean) {
  const timeout = useSharedValue(0);
  useEffect(() => {
    if (!isInFront || timeout.get() > 0) return;
    // This is a clock: it runs where motion is reduced too.
    timeout.set(withDelay(WAIT, withTiming(1), ReduceMotion.Never));
  }, [isInFront, timeout]);
  useEffect(() => () => cancelAnimation(timeout), [timeout]);
  return timeout;
}
