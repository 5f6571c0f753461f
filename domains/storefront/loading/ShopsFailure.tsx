import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Box } from '@/ui/layout/Box';
import { messages } from './messages';

/** Says that shops couldn't be loaded, and lets the customer try again. */
export const ShopsFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box pv="l" ph="m" colorMode="light">
    <LoadFailure message={messages.failure} onRetry={onRetry} />
  </Box>
);
