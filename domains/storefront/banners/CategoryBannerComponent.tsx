import { useWindowDimensions } from 'react-native';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { spacing } from '@/shared/theme/spacing';
import { FadingBox } from '../FadingBox';
import { RetailerFeaturedCategoryCarousel } from './RetailerFeaturedCategoryCarousel';
import type { useCategoryBanners } from './useCategoryBanners';

type CategoryBannerProps = NonNullable<ReturnType<typeof useCategoryBanners>> & {
  onRetailerPress: (retailer: ECJParams) => void;
};

/** The shops that are featured in a category. If there turn out to be none, the row closes. */
export function CategoryBannerComponent({ isEmpty, ...carousel }: CategoryBannerProps) {
  const { width } = useWindowDimensions();
  const { s, m } = spacing.values;
  const room = isEmpty
    ? { height: 0, marginTop: 0, marginBottom: 0 }
    : { height: width / 2, marginTop: s, marginBottom: m };
  return (
    <FadingBox
      shown={!isEmpty}
      overflow="hidden"
      style={{ ...room, transitionDuration: 400 }}
      testID={`category-tenancy-${carousel.category}-retailers`}
    >
      <RetailerFeaturedCategoryCarousel {...carousel} />
    </FadingBox>
  );
}
