import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { AbsoluteOpacityContainer } from './AbsoluteOpacityContainer';

interface FadingLayerProps {
  shown: boolean;
  /** The layer's opacity once it has faded in. */
  opacity: number;
  style: StyleProp<ViewStyle>;
}

const FADE = 300;

/** A layer that fades in completely before it fades out, however briefly it is shown. */
export function FadingLayer({ shown, opacity: target, style }: FadingLayerProps) {
  const opacity = useSharedValue(0);
  const shownAt = useRef<number>(undefined);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    const fadeIn = (duration: number) => withTiming(target, { duration, easing: Easing.out(Easing.cubic) });
    if (shown) {
      shownAt.current = Date.now();
      opacity.set(fadeIn(FADE));
    } else if (shownAt.current !== undefined) {
      const wayLeft = Math.max(0, shownAt.current + FADE - Date.now());
      opacity.set(withSequence(fadeIn(wayLeft), withTiming(0, { duration: FADE, easing: Easing.linear })));
    }
  }, [shown, target, opacity]);

  return <AbsoluteOpacityContainer pointerEvents="none" style={[style, animated]} />;
}
