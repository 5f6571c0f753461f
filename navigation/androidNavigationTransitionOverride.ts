import type { StackCardStyleInterpolator } from '@react-navigation/stack';
import { Animated } from 'react-native';

const CLAMPED = { inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' } as const;

/** On Android a screen grows into place, and grows a little further while the next one covers it. */
export const androidNavigationTransitionOverride: StackCardStyleInterpolator = ({
  current,
  next,
  closing,
}) => {
  // 0: not there yet, 1: in place, 2: covered.
  const progress = Animated.add(
    current.progress.interpolate(CLAMPED),
    next ? next.progress.interpolate(CLAMPED) : 0,
  );
  const opacity = progress.interpolate({
    inputRange: [0, 0.75, 0.875, 1, 1.0825, 1.2075, 2],
    outputRange: [0, 0, 1, 1, 1, 1, 1],
  });
  const openingScale = progress.interpolate({ inputRange: [0, 1, 2], outputRange: [0.85, 1, 1.075] });
  const closingScale = current.progress.interpolate({ ...CLAMPED, outputRange: [0.925, 1] });
  const scale = Animated.add(
    Animated.multiply(closing, closingScale),
    Animated.multiply(Animated.subtract(1, closing), openingScale),
  );
  return {
    cardStyle: { opacity, transform: [{ scale }] },
    overlayStyle: { opacity: current.progress.interpolate({ ...CLAMPED, outputRange: [0, 0.5] }) },
  };
};
