import { type ComponentProps, useState } from 'react';
import { Platform } from 'react-native';
import { css, useReducedMotion } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface SlideInProps extends Omit<ComponentProps<typeof AnimatedBox>, 'style'> {
  /** Without this the box just appears. */
  isNew?: boolean;
}

/** A part of a purchase list that slides in from the right. */
export function SlideIn({ isNew = true, ...box }: SlideInProps) {
  const isMotionReduced = useReducedMotion();
  const [hasSlidIn, setHasSlidIn] = useState(false);
  return (
    <AnimatedBox
      {...box}
      style={isNew && !isMotionReduced && !hasSlidIn && SLIDE_IN}
      // Browsers run an animation again whenever its page comes back. So it is taken away once it has run.
      onCSSAnimationEnd={Platform.OS === 'web' ? () => setHasSlidIn(true) : undefined}
    />
  );
}

const SLIDE_IN = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: '100%' }] },
    to: { transform: [{ translateX: '0%' }] },
  }),
  animationDuration: 300,
  animationTimingFunction: 'ease-out',
} as const;
