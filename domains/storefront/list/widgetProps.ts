import type { SharedValue } from 'react-native-reanimated';
import type { ECJParams } from '@/shared/domain/ecjParams';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import type { StoresEnum } from '@/state/customer/types';

/** What every row of a storefront is given. Each takes what it needs. */
export interface WidgetProps {
  group: StorefrontGroup;
  /** The row's place in the list, from 0. */
  groupIndex: number;
  /** The tab that the row stands in. */
  currentStore: StoresEnum;
  /** Leads to the purchase at that shop: `onRetailerPress(toECJParams(retailer))` */
  onRetailerPress: (retailer: ECJParams) => void;
  /** Moves from 0 to 1 ten seconds after the list has come to the front. */
  timeout: SharedValue<number>;
}

/** The search box and the Anywhere button come first. Analytics counts the groups after them. */
export const ROWS_BEFORE_GROUPS = 2;
