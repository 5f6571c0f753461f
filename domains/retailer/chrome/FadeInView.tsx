import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

interface FadeInViewProps {
  visible: boolean;
  children: ReactNode;
}

/** A step: it comes slowly, can be used at once, and goes without a trace. */
export const FadeInView = ({ visible, children }: FadeInViewProps) =>
  visible && <Animated.View style={COMING}>{children}</Animated.View>;

const COMING = {
  flexGrow: 1,
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 1000,
} as const;
