import { FadeIn, FadeOut } from 'react-native-reanimated';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ItemDimensions } from './CategoryCard';

const COLUMNS = ['first', 'second', 'third', 'fourth'];

/** Stands in for the categories while they are being fetched. */
export const LoadingSkeleton = () => (
  <AnimatedBox
    horizontal
    overflow="hidden"
    ph="m"
    entering={FadeIn}
    exiting={FadeOut}
    testID="loading-placeholder-retailer-categories"
  >
    {COLUMNS.map((column) => (
      <Box key={column} mr="s">
        <TilePlaceholder />
        <TilePlaceholder />
      </Box>
    ))}
  </AnimatedBox>
);

const TilePlaceholder = () => (
  <>
    <LoadingPlaceholder
      width={ItemDimensions.width}
      height={ItemDimensions.height - 6}
      borderRadius={8}
      mh="none"
      mv="none"
    />
    <LoadingPlaceholder width={70} height={16} mh="none" mt="xs" mb="s" />
  </>
);
