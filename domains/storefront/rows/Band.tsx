import { Box } from '@/shared/ui/layout/Box';
import { colors } from '@/shared/ui/theme/colors';
import type { SpacingProps } from '@/shared/ui/theme/spacing';

/** Sets a group off from those above and below it. */
export const Band = (margins: SpacingProps) => (
  <Box height={8} backgroundColor={colors.lightGrey} {...margins} />
);
