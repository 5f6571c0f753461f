import { useTheme } from 'styled-components/native';
import type { ColorMode, ColorName } from '@/shared/theme/colors';
import type { Theme } from '@/shared/theme/theme';

interface TouchableVariant {
  backgroundColorName: ColorName;
  backgroundColor: string;
  foregroundColorName: ColorName;
  foregroundColor: string;
  rippleColor: string;
  underlayColor: string;
}

const touchableVariants: Record<ColorMode, (colors: Theme['colors']) => TouchableVariant> = {
  dark: (colors) => ({
    backgroundColorName: 'slate',
    backgroundColor: colors.slate,
    foregroundColorName: 'white',
    foregroundColor: colors.white,
    rippleColor: colors.darkGrey,
    underlayColor: colors.darkGrey,
  }),
  light: (colors) => ({
    backgroundColorName: 'white',
    backgroundColor: colors.white,
    foregroundColorName: 'slate',
    foregroundColor: colors.slate,
    rippleColor: colors.lowOpacity.darkGrey,
    underlayColor: colors.darkGrey,
  }),
};

/** The colours of a control on a light or a dark surface. */
export function useThemedVariants(colorMode: ColorMode) {
  const { colors } = useTheme();
  return { touchableVariant: touchableVariants[colorMode](colors) };
}
