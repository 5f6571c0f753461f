import { callConfig } from '@/i18n/callConfig';
import { RetailerFiltersEnum } from '@/state/customer/types';
import type { RetailersQuery } from '@/state/retailer/types';
import { filterPillMessages } from './filterPillMessages';

const FILTER_TITLES = {
  [RetailerFiltersEnum.LOW_FEES]: filterPillMessages.lowerFees,
  [RetailerFiltersEnum.VOUCHER_CODES]: filterPillMessages.vouchers,
  [RetailerFiltersEnum.PAY_OVER_3_MONTHS]: filterPillMessages.payOver3Months,
  [RetailerFiltersEnum.HIGH_REWARDS]: filterPillMessages.higherRewards,
};

/** A list with a single filter or category is named after it. Any other list is called "Search results". */
export function getRetailerListTitle(query: RetailersQuery): string {
  const titles = Object.entries(FILTER_TITLES)
    .filter(([filter]) => query[filter])
    .map(([, message]) => callConfig.formatMessage(message));
  if (query.categoryName) titles.push(query.categoryName);
  const [title, ...others] = titles;
  return title && !others.length ? title : callConfig.formatMessage(filterPillMessages.searchResults);
}
