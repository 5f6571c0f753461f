import { useEffect } from 'react';
import {
  cancelAnimation,
  ReduceMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useWhen } from '@/ui/hooks/useWhen';

const WAIT = 10_000;

/** Moves from 0 to 1 ten seconds after the list has come to the front. If it comes back sooner, the time restarts. */
export function useCardTimeout(isInFront: boolean) {
  const timeout = useSharedValue(0);
  useWhen(isInFront, () => {
    // This measures time and moves nothing, so it also runs where motion is reduced.
    if (timeout.get() === 0) timeout.set(withDelay(WAIT, withTiming(1), ReduceMotion.Never));
  });
  useEffect(() => () => cancelAnimation(timeout), [timeout]);
  return timeout;
}
