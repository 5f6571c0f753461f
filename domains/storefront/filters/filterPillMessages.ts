import { defineMessages } from '@/i18n/defineMessages';

export const filterPillMessages = defineMessages({
  categories: { id: 'dashboard.filterPills.categories', defaultMessage: 'Categories' },
  lowerFees: { id: 'dashboard.filterPills.lowerFees', defaultMessage: 'Lower fees' },
  higherRewards: { id: 'dashboard.filterPills.higherRewards', defaultMessage: 'Higher rewards' },
  vouchers: { id: 'dashboard.filterPills.vouchers', defaultMessage: 'Vouchers' },
  payOver3Months: { id: 'dashboard.filterPills.payOver3Months', defaultMessage: 'Pay over 3 months' },
  searchResults: { id: 'dashboard.filterPills.searchResults', defaultMessage: 'Search results' },
});
