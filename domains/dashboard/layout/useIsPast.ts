import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a list is scrolled as far as `scrollDistance`, in points. At its top it isn't, even if the distance is 0. */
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
