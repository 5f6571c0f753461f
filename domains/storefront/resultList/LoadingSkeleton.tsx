import { FadeIn } from 'react-native-reanimated';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';

/** How wide the grey bars in place of the shops' names are, in points. */
const WIDTHS = [126, 173, 175, 157, 213, 124, 156, 103, 138, 120, 155];

/** Stands in for the results while the first page is being fetched. */
export const LoadingSkeleton = () => (
  <AnimatedBox entering={FadeIn} mv="m" testID="search-retailer-loading-skeleton">
    {WIDTHS.map((width) => (
      <Box key={width} ph="m" mb="m">
        <Box horizontal centered gap={16} mb="m">
          <LoadingPlaceholder circle width={51} height={51} m="none" />
          <Box gap={8}>
            <LoadingPlaceholder width={width} height={16} borderRadius={3} m="none" />
            <LoadingPlaceholder width={102} height={11} borderRadius={3} m="none" />
          </Box>
        </Box>
        <Divider lineHeight={0.5} />
      </Box>
    ))}
  </AnimatedBox>
);
