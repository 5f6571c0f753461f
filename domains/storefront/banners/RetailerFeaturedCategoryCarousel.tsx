import type { SharedValue } from 'react-native-reanimated';
import { toECJParams } from '@/shared/domain/ecjParams';
import type { CategoryBanner } from '@/shared/domain/retailerRecords';
import { TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { FeaturedStorefrontCard } from '../featured/FeaturedStorefrontCard';
import type { FeaturedCardItem } from '../featured/featuredCardItem';
import { StorefrontCarousel } from '../featured/StorefrontCarousel';
import type { WidgetProps } from '../list/widgetProps';

interface RetailerFeaturedCategoryCarouselProps extends Pick<WidgetProps, 'onRetailerPress'> {
  category: string;
  categoryBanners: readonly CategoryBanner[];
  timeout: SharedValue<number>;
}

/** Empty pages, shown until the banners are there. */
const AWAITED: FeaturedCardItem[] = [{}, {}, {}];

export function RetailerFeaturedCategoryCarousel({
  category,
  categoryBanners,
  onRetailerPress,
  timeout,
}: RetailerFeaturedCategoryCarouselProps) {
  const pages = categoryBanners.map(({ retailer, imageUri }, position): FeaturedCardItem => {
    const params = toECJParams(retailer);
    return {
      name: retailer.companyName,
      imageUri,
      onPress: () => onRetailerPress(params),
      tracking: {
        eventName: 'categories_retailers_list_select_featured_retailer',
        params: {
          event_type: TrackingEventType.BUTTON_TAP,
          button_text: retailer.companyName,
          retailer_name: retailer.companyName,
          retailer_category: category,
          retailer_position: position,
          screen_name: TrackingScreenName.CATEGORY_RETAILERS_LIST,
          voucher: params.voucher,
        },
      },
    };
  });
  const hasBanners = pages.length > 0;
  return (
    <StorefrontCarousel
      data={hasBanners ? pages : AWAITED}
      renderItem={(item) => <FeaturedStorefrontCard cardItem={item} timeout={timeout} />}
      autoPlay={hasBanners}
      testID="retailer-category-banners"
    />
  );
}
