import { LoadFailure as Failure } from '@/shared/ui/feedback/LoadFailure';
import { Box } from '@/shared/ui/layout/Box';
import { messages } from './messages';

/** Stands where shops were to come. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box p="l" colorMode="light">
    <Failure message={messages.failure} onRetry={onRetry} />
  </Box>
);
