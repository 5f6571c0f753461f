import type { ComponentProps } from 'react';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import { useReach } from '@/ui/hooks/useReach';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface FadingBoxProps extends ComponentProps<typeof AnimatedBox> {
  shown: boolean;
}

const FADE: CSSTransitionProperties = { transitionProperty: 'all', transitionDuration: 300 };

/** Fades in and out. A hidden box keeps its place, but no finger, keyboard or screen reader gets to it. */
export function FadingBox({ shown, style, ...box }: FadingBoxProps) {
  const { view, style: reach } = useReach(shown);
  return (
    <AnimatedBox
      ref={view}
      aria-hidden={!shown}
      style={[FADE, reach, { opacity: shown ? 1 : 0 }, style]}
      {...box}
    />
  );
}
