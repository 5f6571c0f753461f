import { toECJParams } from '@/shared/domain/ecjParams';
import { ROWS_BEFORE_GROUPS, type WidgetProps } from '../list/widgetProps';
import { FeaturedStorefrontCard } from './FeaturedStorefrontCard';
import type { FeaturedCardItem } from './featuredCardItem';
import { StorefrontCarousel } from './StorefrontCarousel';
import { useCustomTiles } from './useCustomTiles';

/** A carousel of featured shops, with our own offers between them. */
export function RetailerFeaturedCarousel({
  group: { groupName, retailerList = [] },
  groupIndex,
  currentStore,
  onRetailerPress,
  timeout,
}: WidgetProps) {
  const tiles = useCustomTiles(currentStore);
  const shops = retailerList.map((retailer, index): FeaturedCardItem => {
    const params = toECJParams(retailer);
    return {
      name: retailer.companyName,
      imageUri: retailer.logos?.expanded,
      onPress: () => onRetailerPress(params),
      tracking: {
        params: {
          label: retailer.companyName,
          retailer_id: retailer.id,
          voucher: params.voucher,
          index_group: groupIndex - ROWS_BEFORE_GROUPS,
          group_name: groupName,
          index_retailer: index + 1,
          component_mode: 'expanded',
          currentStore,
        },
      },
    };
  });
  // Each tile goes in at its own place, and moves the pages after it on by one.
  const pages = tiles.reduce(
    (before, tile) => [...before.slice(0, tile.index), tile, ...before.slice(tile.index)],
    shops,
  );
  if (pages.length === 0) return null;

  return (
    <StorefrontCarousel
      data={pages}
      renderItem={(item) => <FeaturedStorefrontCard cardItem={item} timeout={timeout} />}
      autoPlay
      pv="l"
      testID="retailer-featured-carousel"
    />
  );
}
