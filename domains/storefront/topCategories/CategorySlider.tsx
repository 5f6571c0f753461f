import { useEffect } from 'react';
import { mixpanelTrack } from '@/services/analytics';
import type { RetailerCategory } from '@/shared/domain/retailerRecords';
import {
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { spacing } from '@/shared/theme/spacing';
import type { StoresEnum } from '@/state/customer/types';
import { Box } from '@/ui/layout/Box';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import { splitToRows } from '../rows/splitToRows';
import { CategoryCard, ItemDimensions } from './CategoryCard';

interface CategorySliderProps {
  categories: readonly RetailerCategory[];
  currentStore: StoresEnum;
  onCategoryPress: (name: string) => void;
  /** How many categories stand in a column. */
  rows?: number;
  /** The analytics event for showing the grid. The event for a tap begins with the same name. */
  trackingPrefix: string;
  testID: string;
}

const PLACE = {
  domain: TrackingDomain.MERCHANT,
  feature: TrackingFeature.STOREFRONT,
  sub_feature: TrackingSubFeature.CATEGORIES,
};

/** Categories in columns that scroll sideways. */
export function CategorySlider({
  categories,
  currentStore,
  onCategoryPress,
  rows = 2,
  trackingPrefix,
  testID,
}: CategorySliderProps) {
  useEffect(() => {
    mixpanelTrack(trackingPrefix, { event_type: TrackingEventType.SCREEN_VIEW, ...PLACE });
  }, [trackingPrefix]);

  const press = ({ id, name, tileImage }: RetailerCategory) => {
    mixpanelTrack(`${trackingPrefix}_card_pressed`, {
      category_id: id,
      category_name: name,
      category_display_name: name,
      category_tile_image_url: tileImage,
      category_section: 'Top Categories',
      screen_name: 'Storefront',
      currentStore,
      ...PLACE,
    });
    onCategoryPress(name);
  };

  return (
    <SnappingRow
      items={splitToRows(categories, rows)}
      keyOf={(column) => column.map(({ id }) => id).join('-')}
      itemWidth={ItemDimensions.width}
      gap={ItemDimensions.separator}
      renderItem={(column) => (
        <Box gap={spacing.values.s}>
          {column.map((category) => (
            <CategoryCard
              key={category.id}
              categoryName={category.name}
              tileImage={category.tileImage}
              onPress={() => press(category)}
              testID={`${testID}-${category.id}-${category.name}-btn`}
            />
          ))}
        </Box>
      )}
    />
  );
}
