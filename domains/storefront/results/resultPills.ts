import { RetailerFiltersEnum } from '@/state/customer/types';
import { commonPills, type PillSet } from '../filters/commonPills';
import { messages } from './messages';

interface Given {
  filters: readonly string[];
  subcategory?: string;
  hasSubcategories: boolean;
  hasPayOver3Months: boolean;
  openSubcategories: () => void;
  leaveSubcategory: () => void;
}

const { PAY_OVER_3_MONTHS, VOUCHER_CODES, LOW_FEES, HIGH_REWARDS } = RetailerFiltersEnum;

/** The filters for the results. Lower fees and higher rewards exclude each other, so either filter hides the other. */
export function resultPills(given: Given): PillSet {
  const { filters, subcategory, hasSubcategories, hasPayOver3Months } = given;
  const offered = [
    hasPayOver3Months && PAY_OVER_3_MONTHS,
    VOUCHER_CODES,
    !filters.includes(HIGH_REWARDS) && LOW_FEES,
    !filters.includes(LOW_FEES) && HIGH_REWARDS,
  ].filter((filter) => filter !== false);
  return {
    ...(hasSubcategories &&
      !subcategory && {
        SubCategories: {
          title: messages.subCategories,
          chevron: true,
          static: true,
          eventName: 'storefront_filter_subcategories',
          onClick: given.openSubcategories,
        },
      }),
    ...(subcategory && {
      selectedSubCategory: {
        title: subcategory,
        static: true,
        alwaysSelected: true,
        eventName: 'storefront_filter_deselect_subcategory',
        onClick: given.leaveSubcategory,
      },
    }),
    ...Object.fromEntries(offered.map((filter) => [filter, commonPills[filter]])),
  };
}
