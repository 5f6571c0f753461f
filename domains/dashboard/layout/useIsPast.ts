import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a list is scrolled as far as `scrollDistance`, in points. At the top it never is. */
export function useIsPast(scrollY: SharedValue<number>, scrollDistance: number) {
  const [isPast, setIsPast] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() > 0 && scrollY.get() >= scrollDistance,
    (past, before) => {
      if (past !== (before ?? false)) scheduleOnRN(setIsPast, past);
    },
  );
  return isPast;
}
