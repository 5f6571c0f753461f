import { useContext, useState } from 'react';
import { Animated, type KeyboardEvent, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { spacing } from '@/shared/theme/spacing';
import { TabBarHeight } from '../layout/TabBarHeight';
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
  // What lies below the content anyway: the tab bar, or the bottom inset if a box around the content keeps that free.
  const below = Math.max(useContext(TabBarHeight), insetBottomEnabled ? 0 : bottom);
  const clearOf = (height: number) => Math.max(0, height - below) + padding;
  const resting = clearOf(bottom);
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
    onShow: (event) => moveTo(clearOf(event.endCoordinates.height + lift), event, onKeyboardShown),
    onHide: (event) => moveTo(resting, event, onKeyboardHidden),
  });
  return offset;
}
