import { LoadFailure as Failure } from '@/shared/ui/feedback/LoadFailure';
import { Box } from '@/shared/ui/layout/Box';

/** Stands where purchases, or one of them, were to come. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box expanded justifyContent="center" p="l" colorMode="light">
    <Failure onRetry={onRetry} />
  </Box>
);
