import type { MessageDescriptor } from 'react-intl';
import { TrackingContext } from '@/shared/domain/tracking';
import { RetailerFiltersEnum } from '@/state/customer/types';
import { filterPillMessages } from './filterPillMessages';

export interface FilterPillDefinition {
  title: MessageDescriptor | string;
  eventName?: string;
  /** The name of the event that the filter drawer sends for the same filter. */
  legacy_event_name?: string;
  /** Called on a press instead of the row's `defaultClickHandler`. */
  onClick?: (pill: string) => void;
  /** Shows an arrow, because the pill opens a list to choose from. */
  chevron?: boolean;
  /** The pill is no filter, and always comes first. */
  static?: boolean;
  alwaysSelected?: boolean;
}

/** The pills of a row by their keys, in the order in which they are shown while none is on. */
export type PillSet = Record<string, FilterPillDefinition>;

/** The title and the events of each filter, the same in every row of pills. */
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
