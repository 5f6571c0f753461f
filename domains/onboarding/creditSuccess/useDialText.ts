import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useWhen } from '@/ui/hooks/useWhen';

/** Fades the dial's texts in from slightly below, once their values are known. */
export function useDialText(isKnown: boolean) {
  const progress = useSharedValue(0);
  useWhen(isKnown, () => progress.set(withTiming(1, { duration: 1000 })));
  return useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: 4 * (1 - progress.get()) }],
  }));
}
