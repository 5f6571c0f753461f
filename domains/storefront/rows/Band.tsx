import { colors } from '@/shared/theme/colors';
import type { SpacingProps } from '@/shared/theme/spacing';
import { Box } from '@/ui/layout/Box';

/** Sets a group off from those above and below it. */
export const Band = (margins: SpacingProps) => (
  <Box height={8} backgroundColor={colors.lightGrey} {...margins} />
);
