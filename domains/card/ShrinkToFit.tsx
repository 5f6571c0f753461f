import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { spacing } from '@/shared/theme/spacing';

interface ShrinkToFitProps {
  width: number;
  height: number;
  children: ReactNode;
}

/** The scale at which something of this width fits between the screen's margins. It is never more than 1. */
export function useScaleToFit(width: number) {
  const room = useWindowDimensions().width - 2 * spacing.values.m;
  return Math.min(1, room / width);
}

/** Draws a card smaller as a whole, with all that is written on it, where the screen is too narrow for it. */
export function ShrinkToFit({ width, height, children }: ShrinkToFitProps) {
  const scale = useScaleToFit(width);
  return (
    <View style={{ width: width * scale, height: height * scale }}>
      <View style={{ width, height, transform: [{ scale }], transformOrigin: 'top left' }}>{children}</View>
    </View>
  );
}
