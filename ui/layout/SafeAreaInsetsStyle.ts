import { useContext } from 'react';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { css } from 'styled-components/native';
import type { SpacingProps } from '@/shared/theme/spacing';
import { TabBarHeight } from './TabBarHeight';

export interface SafeAreaProps {
  /** Adds the device's inset at the top to the padding. `insetBottomEnabled` does so at the bottom. */
  insetTopEnabled?: boolean;
  insetBottomEnabled?: boolean;
  insets?: EdgeInsets;
}

/** Goes after `SpacingStyle`, whose padding it replaces, and reads the spacing props in the same way. */
export const SafeAreaInsetsStyle = css<SafeAreaProps & SpacingProps>(
  ({ theme, insets, insetTopEnabled, insetBottomEnabled, p = 'none', pv = p, pt = pv, pb = pv }) => {
    const step = theme.spacing.values;
    return {
      paddingTop: insets && insetTopEnabled ? insets.top + step[pt] : undefined,
      paddingBottom: insets && insetBottomEnabled ? insets.bottom + step[pb] : undefined,
    };
  },
);

/**
 * Hands the device's insets to a box: `styled(Box).attrs(useInsets)`. Above the tab bar the bottom one is 0, because it
 * lies behind the bar.
 */
export function useInsets(): SafeAreaProps {
  const insets = useSafeAreaInsets();
  const bottom = Math.max(0, insets.bottom - useContext(TabBarHeight));
  return { insets: { ...insets, bottom } };
}
