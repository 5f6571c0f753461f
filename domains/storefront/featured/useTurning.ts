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

/** A finger that moves less than this sideways, in points, scrolls the storefront or presses the page. */
const STEADY = 10;
/** After a flick, the pages move on as far as they would get in this many seconds at the speed of the flick. */
const MOMENTUM = 0.15;

/**
 * `position` says which page is in view: 0 is the first, and after the last one they start again. At 0.5 the first two
 * show half each. The pages turn by themselves, but not while a finger moves them or the keyboard is on them.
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

  /** Brings the page into view that the keyboard has reached. */
  const showPage = (index: number) => {
    const seen = Math.round(position.get());
    position.set(withTiming(seen + pagesFrom(seen, index, count), { duration: SETTLE }));
  };
  return { position, drag, showPage, setIsHeld };
}
