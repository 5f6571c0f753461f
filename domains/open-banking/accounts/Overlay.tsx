import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/shared/theme/colors';

/** Dims the screen beneath a sheet. Touches go through it to the sheet's `Dimmer`, which closes the sheet. */
export function Overlay({ animatedIndex, style }: BottomSheetBackdropProps) {
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, 0.75], 'clamp'),
  }));
  return <Animated.View style={[style, { backgroundColor: colors.slate, pointerEvents: 'none' }, fade]} />;
}
