import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { Empty } from './Empty';
import type { usePurchasesList } from './usePurchasesList';

/** Follows the purchases that are there: more to come, what went wrong, or that there are none. */
export function ListEnd({ list }: { list: ReturnType<typeof usePurchasesList> }) {
  const { rows, filter, hasLoaded, hasFailed, hasMore, retry } = list;
  if (hasFailed && (!hasLoaded || hasMore)) return <LoadFailure fullscreen onRetry={retry} />;
  if (!hasLoaded || hasMore) {
    return (
      <Box expanded mt="xl" mb="m">
        <LoadingIndicator fullscreen />
      </Box>
    );
  }
  return rows.length === 0 && <Empty selectedFilter={filter} />;
}
