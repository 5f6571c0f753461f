import type { ComponentProps } from 'react';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { reachable } from '@/ui/layout/reachable';

interface FadingBoxProps extends ComponentProps<typeof AnimatedBox> {
  shown: boolean;
}

const FADE: CSSTransitionProperties = { transitionProperty: 'all', transitionDuration: 300 };

/** Fades in and out. A hidden box keeps its place, but no finger, keyboard or screen reader gets to it. */
export const FadingBox = ({ shown, style, ...box }: FadingBoxProps) => (
  <AnimatedBox {...reachable(shown)} style={[FADE, { opacity: shown ? 1 : 0 }, style]} {...box} />
);
