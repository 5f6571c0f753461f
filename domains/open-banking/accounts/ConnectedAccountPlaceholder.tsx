import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { ConnectedAccountContainer } from './ConnectedAccountContainer';

/** Stands in for an account while the list loads. */
export const ConnectedAccountPlaceholder = () => (
  <ConnectedAccountContainer aria-hidden>
    <LoadingPlaceholder m="none" circle width={24} height={24} />
    <Box ml="m" gap={4} expanded>
      <LoadingPlaceholder m="none" width={68} height={24} />
      <LoadingPlaceholder m="none" width={100} height={16} />
    </Box>
    <LoadingPlaceholder m="none" width={140} height={24} flexShrink={1} />
  </ConnectedAccountContainer>
);
