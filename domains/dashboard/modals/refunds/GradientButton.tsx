import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { APP_COLORS, GRADIENTS } from '@/shared/theme/legacyPalette';
import type { TouchAreaProps } from '@/ui/controls/TouchArea';
import { DefaultBtnText, DefaultButton, linearGradiant } from './buttonPieces';

interface GradientButtonProps extends TouchAreaProps {
  gradient: 'green' | 'blue';
  /** The gradient runs from the lower left corner to the upper right one, not straight across. */
  rises?: boolean;
  width?: number;
  loading: boolean;
  children: ReactNode;
}

export function GradientButton({ gradient, rises, loading, children, ...touchArea }: GradientButtonProps) {
  return (
    <DefaultButton {...touchArea} disabled={loading}>
      <LinearGradient
        colors={GRADIENTS[gradient]}
        start={{ x: 0, y: rises ? 1 : 0 }}
        end={{ x: 1, y: 0 }}
        style={linearGradiant}
      />
      {loading ? (
        <ActivityIndicator size="large" color={APP_COLORS.white} />
      ) : (
        <DefaultBtnText isOnGreen={gradient === 'green'}>{children}</DefaultBtnText>
      )}
    </DefaultButton>
  );
}
