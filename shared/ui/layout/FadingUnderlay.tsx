import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { AbsoluteOpacityContainer } from './AbsoluteOpacityContainer';

interface FadingUnderlayProps {
  pressed: boolean;
  /** Once it has faded in. */
  opacity: number;
  style: StyleProp<ViewStyle>;
}

const FADE = 300;

/** Fades in with a press and out after it. Also a quick tap shows the whole way in. */
export function FadingUnderlay({ pressed, opacity, style }: FadingUnderlayProps) {
  const shown = useSharedValue(0);
  const pressedAt = useRef<number>(undefined);
  const animated = useAnimatedStyle(() => ({ opacity: shown.get() }));

  useEffect(() => {
    const fadeIn = (duration: number) => withTiming(opacity, { duration, easing: Easing.out(Easing.cubic) });
    if (pressed) {
      pressedAt.current = Date.now();
      shown.set(fadeIn(FADE));
    } else if (pressedAt.current) {
      const wayLeft = Math.max(0, pressedAt.current + FADE - Date.now());
      shown.set(withSequence(fadeIn(wayLeft), withTiming(0, { duration: FADE, easing: Easing.linear })));
    }
  }, [pressed, opacity, shown]);

  return <AbsoluteOpacityContainer pointerEvents="none" style={[style, animated]} />;
}
