import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RetailerPageInfo } from '@/shared/domain/retailerRecords';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { colors } from '@/shared/theme/colors';
import { spacing } from '@/shared/theme/spacing';
import { Box } from '@/ui/layout/Box';
import { ShopsFailure } from '../loading/ShopsFailure';
import { LoadingSkeleton } from './LoadingSkeleton';

interface ResultsEndProps {
  /** Of the operation that fetches the results. */
  loadingKey: string;
  /** The last page that is there. */
  page: RetailerPageInfo | null | undefined;
  /** The next page is on its way. */
  awaitsMore: boolean;
  onRetry: () => void;
}

/** Follows the results that are there: a skeleton of the first ones, a sign of more, or what went wrong. */
export function ResultsEnd({ loadingKey, page, awaitsMore, onRetry }: ResultsEndProps) {
  const { bottom } = useSafeAreaInsets();
  const hasFailed = useRequestSelector(loadingKey)?.status === 'ERROR';
  return (
    <Box paddingBottom={bottom || spacing.values.l}>
      {hasFailed && <ShopsFailure onRetry={onRetry} />}
      {!hasFailed && !page && <LoadingSkeleton />}
      {!hasFailed && page && awaitsMore && (
        <Box mt="l">
          <ActivityIndicator size="small" color={colors.forestGreen} aria-label="Loading" />
        </Box>
      )}
    </Box>
  );
}
