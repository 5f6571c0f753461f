import { colors } from '@/shared/theme/colors';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';

const BLOCK = { borderRadius: 2, m: 'none', testID: 'ecj-vouchers-section-placeholder' } as const;

/** Stands in for the vouchers while they are being fetched. */
export const VouchersPlaceholder = () => (
  <Box gap={8}>
    <LoadingPlaceholder {...BLOCK} width={174} height={18} />
    <Box p="m" gap={16} borderRadius={12} borderWidth={2} borderColor={colors.paleBlue}>
      <Box horizontal justifyContent="space-between">
        <LoadingPlaceholder {...BLOCK} width={100} height={22} />
        <LoadingPlaceholder {...BLOCK} width={22} height={22} />
      </Box>
      <LoadingPlaceholder {...BLOCK} width={220} height={12} />
    </Box>
  </Box>
);
