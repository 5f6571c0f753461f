import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';

/** How wide the grey bars in place of the shops' names are, in points. */
const WIDTHS = [186, 103, 175, 157, 213, 124, 196, 183, 168, 120, 206, 217, 198, 122, 228];

/** Stands in for the shops while a search runs. */
export const LoadingSkeleton = () => (
  <Box expanded overflow="hidden" mv="m" testID="search-retailer-loading-skeleton">
    {WIDTHS.map((width) => (
      <Box key={width}>
        <LoadingPlaceholder width={width} height={18} mv="none" mb="s" />
        <LoadingPlaceholder width={40} height={12} mv="none" mb="s" />
        <Divider lineHeight={0.5} mh="m" mb="m" />
      </Box>
    ))}
  </Box>
);
