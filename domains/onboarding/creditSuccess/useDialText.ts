import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Fades the dial's texts in from slightly below, once their values are known. */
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
