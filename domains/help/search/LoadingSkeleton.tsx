import { useWindowDimensions } from 'react-native';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';

/** The widths of the titles, as fractions of the screen's width. */
const WIDTHS = [0.62, 0.51, 0.7, 0.55, 0.74, 0.6, 0.67, 0.52, 0.71, 0.58, 0.76, 0.64, 0.53, 0.69, 0.57];

/** Stands where the articles are to come while a search runs. */
export function LoadingSkeleton() {
  const { width } = useWindowDimensions();
  return (
    <Box aria-hidden testID="help-search-skeleton">
      {WIDTHS.map((part) => (
        <Box key={part}>
          <Box horizontal centered justifyContent="space-between" height={64} ph="m">
            <LoadingPlaceholder width={Math.round(width * part)} height={20} m="none" />
            <Icon name="ChevronRight" size={14} color="lightGrey" />
          </Box>
          <Divider mh="m" />
        </Box>
      ))}
    </Box>
  );
}
