import type { MessageDescriptor } from 'react-intl';
import { TrackingContext } from '@/shared/domain/tracking';
import { RetailerFiltersEnum } from '@/state/customer/types';
import { filterPillMessages } from './filterPillMessages';

export interface FilterPillDefinition {
  title: MessageDescriptor | string;
  eventName?: string;
  /** What the drawer's event for the same filter is called. */
  legacy_event_name?: string;
  /** Called on a press instead of the row's `defaultClickHandler`. */
  onClick?: (pill: string) => void;
  /** The pill opens something. */
  chevron?: boolean;
  /** It stands first, and is no filter. */
  static?: boolean;
  alwaysSelected?: boolean;
}

/** By key, in the order of the row. */
export type PillSet = Record<string, FilterPillDefinition>;

/** What each filter is called wherever there are pills. */
export const commonPills: Record<RetailerFiltersEnum, FilterPillDefinition> = {
  [RetailerFiltersEnum.PAY_OVER_3_MONTHS]: {
    title: filterPillMessages.payOver3Months,
    eventName: TrackingContext.STOREFRONT_FILTER_PAY_OVER_THREE_MONTHS,
  },
  [RetailerFiltersEnum.VOUCHER_CODES]: {
    title: filterPillMessages.vouchers,
    eventName: TrackingContext.STOREFRONT_FILTER_VOUCHERS,
    legacy_event_name: 'retailer_filter_drawer_vouchers_pressed',
  },
  [RetailerFiltersEnum.LOW_FEES]: {
    title: filterPillMessages.lowerFees,
    eventName: TrackingContext.STOREFRONT_FILTER_LOWER_FEES,
    legacy_event_name: 'retailer_filter_drawer_lowerFees_pressed',
  },
  [RetailerFiltersEnum.HIGH_REWARDS]: {
    title: filterPillMessages.higherRewards,
    eventName: TrackingContext.STOREFRONT_FILTER_HIGHER_REWARDS,
    legacy_event_name: 'retailer_filter_drawer_onlineDynamicRewards_pressed',
  },
};
