import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { css } from 'styled-components/native';
import type { SpacingProps } from '@/shared/theme/spacing';

export interface SafeAreaProps {
  /** Keep the content clear of what the device has at that edge, on top of the padding. */
  insetTopEnabled?: boolean;
  insetBottomEnabled?: boolean;
  insets?: EdgeInsets;
}

/** Comes after the spacing props and resolves them as `SpacingStyle` does. */
export const SafeAreaInsetsStyle = css<SafeAreaProps & SpacingProps>(
  ({ theme, insets, insetTopEnabled, insetBottomEnabled, p = 'none', pv = p, pt = pv, pb = pv }) => {
    const step = theme.spacing.values;
    return {
      paddingTop: insets && insetTopEnabled ? insets.top + step[pt] : undefined,
      paddingBottom: insets && insetBottomEnabled ? insets.bottom + step[pb] : undefined,
    };
  },
);

/** Hands the device's insets to a box: `styled(Box).attrs(useInsets)` */
export const useInsets = (): SafeAreaProps => ({ insets: useSafeAreaInsets() });
