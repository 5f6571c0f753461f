import { Box } from '@/ui/layout/Box';
import type { WidgetProps } from '../list/widgetProps';
import { GroupTitle } from '../rows/GroupTitle';
import { RetailerGridSlider } from './RetailerGridSlider';

/** A group of shops as a grid. */
export function RetailerStaticGridSlider({ group, currentStore, onRetailerPress }: WidgetProps) {
  if (!group.retailerList?.length) return null;
  return (
    <Box colorMode="light" pv="l" testID="static-retailer-grid-slider-container">
      <GroupTitle title={group.groupName} mb="l" testID="static-retailer-grid-slider-title" />
      <RetailerGridSlider
        group={group}
        currentStore={currentStore}
        onRetailerPress={onRetailerPress}
        trackingPrefix="grid_slider"
        testID="static-retailer-grid-slider"
      />
    </Box>
  );
}
