import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Lets the texts come in from a little below, once there is something to say. */
export function useDialText(isKnown: boolean) {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isKnown) progress.set(withTiming(1, { duration: 1000 }));
  }, [isKnown, progress]);
  return useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: 4 * (1 - progress.get()) }],
  }));
}
