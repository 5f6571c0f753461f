import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Box } from '@/ui/layout/Box';
import { messages } from './messages';

/** Stands where shops were to come. */
export const ShopsFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box p="l" colorMode="light">
    <LoadFailure message={messages.failure} onRetry={onRetry} />
  </Box>
);
