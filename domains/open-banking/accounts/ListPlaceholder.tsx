import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { ConnectedAccountPlaceholder } from './ConnectedAccountPlaceholder';

const ROWS = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Stands in for a heading and its accounts while they load. */
export const ListPlaceholder = () => (
  <Box role="progressbar" aria-label="Loading">
    <LoadingPlaceholder m="none" width={64} height={28} />
    <Box height={8} testID="loading-placeholder-space" />
    {ROWS.map((row) => (
      <ConnectedAccountPlaceholder key={row} />
    ))}
  </Box>
);
