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
  /** The last page that has been loaded. Missing until the first one is there. */
  page: RetailerPageInfo | null | undefined;
  /** Shows a spinner, as more results are to come. */
  awaitsMore: boolean;
  onRetry: () => void;
}

/** The end of a list of results: a skeleton before the first page, a spinner before a later one, or the failure. */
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
