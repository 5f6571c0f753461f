import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

interface FadeInViewProps {
  visible: boolean;
  children: ReactNode;
}

/** Fades a step in. Its controls work from the start, and it disappears without an animation. */
export const FadeInView = ({ visible, children }: FadeInViewProps) =>
  visible && <Animated.View style={COMING}>{children}</Animated.View>;

const COMING = {
  flexGrow: 1,
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 1000,
} as const;
