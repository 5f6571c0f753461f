import { use, useState } from 'react';
import { Platform } from 'react-native';
import { css, useReducedMotion } from 'react-native-reanimated';
import { SlidesInContext } from './SlidesInContext';

/** The props that make an `AnimatedBox` of a purchase list slide in from the right. */
export function useSlideIn() {
  const slidesIn = use(SlidesInContext);
  const isMotionReduced = useReducedMotion();
  const [hasSlidIn, setHasSlidIn] = useState(false);
  return {
    style: slidesIn && !isMotionReduced && !hasSlidIn && SLIDE_IN,
    // Browsers run an animation again whenever its page comes back. So it is taken away once it has run.
    onCSSAnimationEnd: Platform.OS === 'web' ? () => setHasSlidIn(true) : undefined,
  };
}

const SLIDE_IN = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: '100%' }] },
    to: { transform: [{ translateX: '0%' }] },
  }),
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
} as const;
