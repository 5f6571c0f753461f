import { Box } from '@/shared/ui/layout/Box';
import type { SpacingProps } from '@/shared/ui/theme/spacing';
import { defaultTheme } from '@/shared/ui/theme/theme';

/** Sets a group off from those above and below it. */
export const Band = (margins: SpacingProps) => (
  <Box height={8} backgroundColor={defaultTheme.colors.lightGrey} {...margins} />
);
