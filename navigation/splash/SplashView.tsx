import { hideAsync } from 'expo-splash-screen';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { splashScreenGradient } from '@/shared/domain/images';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

interface SplashViewProps {
  isLoaded: boolean;
  isLeaving: boolean;
  onLoad: () => void;
  onGone: () => void;
}

/** The logo in front of a slowly turning gradient. At the end it grows towards the customer and fades. */
export function SplashView({ isLoaded, isLeaving, onLoad, onGone }: SplashViewProps) {
  const isLocked = useSelector(authActiveRouterSelector) === ActiveRouter.AWAITING_REAUTH;
  /** 0 is in place, -0.5 drawn back, 1 gone. */
  const exit = useSharedValue(0);
  const screen = useAnimatedStyle(() => ({ opacity: interpolate(exit.get(), [0.7, 1], [1, 0], 'clamp') }));
  const mark = useAnimatedStyle(() => ({
    opacity: interpolate(exit.get(), [0.1, 1], [1, 0], 'clamp'),
    transform: [{ scale: interpolate(exit.get(), [-0.5, 0, 1], [0.6, 1, 18]) }, { scaleY: 0.97 }],
  }));

  useEffect(() => {
    if (isLoaded || isLeaving) hideAsync();
  }, [isLoaded, isLeaving]);

  const leave = useEffectEvent(() => {
    // The lock screen appears at once, without the animation.
    if (isLocked) {
      onGone();
      return undefined;
    }
    exit.set(withSequence(withTiming(-0.5, DRAW_BACK), withDelay(100, withTiming(1, { duration: 300 }))));
    return setTimeout(onGone, 600);
  });

  useEffect(() => {
    if (!isLeaving) return;
    const timer = leave();
    return () => {
      clearTimeout(timer);
      exit.set(0);
    };
  }, [isLeaving, exit]);

  return (
    <AnimatedBox colorMode="light" testID="splash" style={[StyleSheet.absoluteFill, styles.centre, screen]}>
      <Animated.Image
        source={splashScreenGradient}
        testID="splash-gradient"
        onLoad={onLoad}
        style={[styles.gradient, isLoaded && TURNING]}
      />
      <Animated.View style={mark}>
        <Icon name="VarboLogoV" color="varboGreen" size={108} />
      </Animated.View>
    </AnimatedBox>
  );
}

const DRAW_BACK = { duration: 200, easing: Easing.linear };

const TURNING = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDelay: 500,
  animationDuration: 8000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  gradient: { position: 'absolute', width: 1250, height: 1250, opacity: 0.5 },
});
