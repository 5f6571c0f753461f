import { toECJParams } from '@/shared/domain/ecjParams';
import { spacing } from '@/shared/theme/spacing';
import { Box } from '@/ui/layout/Box';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import type { WidgetProps } from '../list/widgetProps';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { splitToRows } from '../rows/splitToRows';
import { RetailerGridCard } from './RetailerGridCard';

interface RetailerGridSliderProps extends Pick<WidgetProps, 'group' | 'currentStore' | 'onRetailerPress'> {
  /** How many shops stand in a column. */
  rows?: number;
  /** The name of the analytics event for a tap begins with this text. */
  trackingPrefix: string;
  testID: string;
}

/** In points. */
const CARD_WIDTH = 240;

/** Shops in columns that scroll sideways. */
export function RetailerGridSlider({
  group: { groupType, retailerList = [] },
  currentStore,
  onRetailerPress,
  rows = 3,
  trackingPrefix,
  testID,
}: RetailerGridSliderProps) {
  return (
    <SnappingRow
      items={splitToRows(retailerList, rows)}
      keyOf={(column) => column.map(keyOfRetailer).join()}
      itemWidth={CARD_WIDTH}
      renderItem={(column) => (
        <Box gap={spacing.values.m}>
          {column.map((retailer) => (
            <RetailerGridCard
              key={keyOfRetailer(retailer)}
              retailer={retailer}
              currentStore={currentStore}
              onPress={() => onRetailerPress(toECJParams(retailer))}
              eventName={`${trackingPrefix}_retailer_pressed`}
              groupType={groupType}
              testID={testID}
            />
          ))}
        </Box>
      )}
      testID={testID}
    />
  );
}
