import { useState } from 'react';
import { Animated, type KeyboardEvent, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from '@/shared/theme/spacing';
import { useKeyboardListener } from './useKeyboardListener';

interface KeyboardOffsetOptions {
  /** The offset rests at the device's bottom inset instead of at 0. */
  insetBottomEnabled?: boolean;
  /** A step of the spacing scale, or points. */
  paddingBottom?: keyof typeof spacing.values | number;
  onKeyboardShown?: () => void;
  onKeyboardHidden?: () => void;
}

const MIN_DURATION = 200;

/** An animated bottom padding that keeps a screen's content above the keyboard. */
export function useAnimatedKeyboardOffset({
  insetBottomEnabled = false,
  paddingBottom = 0,
  onKeyboardShown,
  onKeyboardHidden,
}: KeyboardOffsetOptions = {}): Animated.Value {
  const { top, bottom } = useSafeAreaInsets();
  const padding = typeof paddingBottom === 'number' ? paddingBottom : spacing.values[paddingBottom];
  const resting = (insetBottomEnabled ? bottom : 0) + padding;
  // Android tells the keyboard's height without the navigation bar below it.
  const lift = Platform.OS === 'android' ? Math.max(top, bottom) : 0;
  const [offset] = useState(() => new Animated.Value(resting));

  const moveTo = (toValue: number, event: KeyboardEvent, onEnd?: () => void) => {
    const duration = Math.max(event.duration, MIN_DURATION);
    Animated.timing(offset, { toValue, duration, useNativeDriver: false }).start(({ finished }) => {
      if (finished) onEnd?.();
    });
  };

  useKeyboardListener({
    onShow: (event) => {
      const covered = event.endCoordinates.height + lift - (insetBottomEnabled ? 0 : bottom);
      moveTo(covered + padding, event, onKeyboardShown);
    },
    onHide: (event) => moveTo(resting, event, onKeyboardHidden),
  });
  return offset;
}
