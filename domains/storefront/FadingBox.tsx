import type { ComponentProps } from 'react';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import { AnimatedBox } from '@/shared/ui/layout/AnimatedBox';
import { layerStyle, reachableWhen } from './reach';

interface FadingBoxProps extends ComponentProps<typeof AnimatedBox> {
  shown: boolean;
}

const FADE: CSSTransitionProperties = { transitionProperty: 'all', transitionDuration: 300 };

/** Once it has faded out it still lies there, but no finger, keyboard or screen reader gets to it. */
export const FadingBox = ({ shown, style, ...box }: FadingBoxProps) => (
  <AnimatedBox
    ref={reachableWhen(shown)}
    aria-hidden={!shown}
    style={[FADE, layerStyle(shown), { opacity: shown ? 1 : 0 }, style]}
    {...box}
  />
);
