import { useEffect, useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClick } from '@/ui/controls/dropClick';
import { TOUCH_ACTION } from '@/ui/controls/touchAction';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { useIsInView } from '../inView';
import { pagesFrom } from './pagesFrom';

interface Pages {
  count: number;
  /** From one page to the next, in points. */
  distance: number;
  autoPlay: boolean;
}

// In milliseconds.
const TURN_EVERY = 3000;
const TURN = 1000;
const SETTLE = 250;

/** In points. What moves less sideways scrolls the storefront, or presses. */
const STEADY = 10;
/** A flick goes on as far as it came in this time, in seconds. */
const MOMENTUM = 0.15;

/**
 * Which page is to be seen: the first at 0, and on past the last, after which they come again. Between two, both are.
 * They turn by themselves until somebody takes hold of one.
 */
export function useTurning({ count, distance, autoPlay }: Pages) {
  const isInView = useIsInView();
  const isCovered = useIsCovered();
  const isMotionReduced = useReducedMotion();
  const [isHeld, setIsHeld] = useState(false);
  const position = useSharedValue(0);
  const plays = autoPlay && count > 1 && isInView && !isCovered && !isHeld && !isMotionReduced;

  useEffect(() => {
    if (!plays) return;
    const turn = () => position.set(withTiming(Math.round(position.get()) + 1, { duration: TURN }));
    const timer = setInterval(turn, TURN_EVERY);
    return () => clearInterval(timer);
  }, [plays, position]);

  const letGo = () => {
    dropClick();
    setIsHeld(false);
  };
  const drag = usePanGesture({
    [TOUCH_ACTION]: 'pan-y',
    enabled: count > 1,
    activeOffsetX: [-STEADY, STEADY],
    onActivate: () => scheduleOnRN(setIsHeld, true),
    onUpdate: ({ changeX }) => position.set(position.get() - changeX / distance),
    onDeactivate: ({ velocityX }) => {
      const end = position.get() - (velocityX * MOMENTUM) / distance;
      position.set(withTiming(Math.round(end), { duration: SETTLE }));
      scheduleOnRN(letGo);
    },
  });

  /** For the keyboard, which goes from page to page. */
  const showPage = (index: number) => {
    const seen = Math.round(position.get());
    position.set(withTiming(seen + pagesFrom(seen, index, count), { duration: SETTLE }));
  };
  return { position, drag, showPage, setIsHeld };
}
