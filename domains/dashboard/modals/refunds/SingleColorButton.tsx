import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { APP_COLORS } from '@/shared/theme/legacyPalette';
import type { TouchAreaProps } from '@/ui/controls/TouchArea';
import { DefaultBtnText, OutlineButtonText, SingleColorButtonBack } from './buttonPieces';

interface SingleColorButtonProps extends TouchAreaProps {
  color: string;
  width?: number;
  loading: boolean;
  children: ReactNode;
}

export function SingleColorButton({ color, loading, children, ...touchArea }: SingleColorButtonProps) {
  const isWhite = color === APP_COLORS.white;
  const Label = isWhite ? OutlineButtonText : DefaultBtnText;
  return (
    <SingleColorButtonBack {...touchArea} color={color} disabled={loading}>
      {loading ? (
        <ActivityIndicator size="large" color={isWhite ? APP_COLORS.primary : APP_COLORS.white} />
      ) : (
        <Label isOnGreen={color === APP_COLORS.primary}>{children}</Label>
      )}
    </SingleColorButtonBack>
  );
}
