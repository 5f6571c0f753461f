import { use } from 'react';
import { css, useReducedMotion } from 'react-native-reanimated';
import { SlidesInContext } from './SlidesInContext';

/** The style that makes a part of a purchase list slide in from the right. */
export function useSlideIn() {
  const slidesIn = use(SlidesInContext);
  const isMotionReduced = useReducedMotion();
  return slidesIn && !isMotionReduced && SLIDE_IN;
}

const SLIDE_IN = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: '100%' }] },
    to: { transform: [{ translateX: '0%' }] },
  }),
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
} as const;
