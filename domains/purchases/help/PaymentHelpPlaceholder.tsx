import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';

/** Stands in for the help with a purchase while the purchase is being fetched. */
export const PaymentHelpPlaceholder = () => (
  <Box role="progressbar" aria-label="Loading">
    <Box horizontal>
      <LoadingPlaceholder circle width={48} height={48} />
      <Box expanded ml="s" mt="s">
        <LoadingPlaceholder width={128} height={24} m="xs" />
        <LoadingPlaceholder width={200} height={16} m="xs" />
        <LoadingPlaceholder width={200} height={16} m="xs" />
        <LoadingPlaceholder width={200} height={16} m="xs" />
      </Box>
    </Box>
    <LoadingPlaceholder height={200} mv="xl" />
    <LoadingPlaceholder height={200} />
    <LoadingPlaceholder height={200} />
  </Box>
);
