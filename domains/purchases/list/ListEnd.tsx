import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { Empty } from './Empty';
import type { usePurchasesList } from './usePurchasesList';

/** What stands below the purchases: a loading indicator, an error, or a text if there are none. */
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
