import { defineMessages } from '@/i18n/defineMessages';

export const filterDrawerMessages = defineMessages({
  title: { id: 'dashboard.filterDrawer.title', defaultMessage: 'Filter by' },
  clearAll: { id: 'dashboard.filterDrawer.clearAll', defaultMessage: 'Clear all' },
  showBrands: { id: 'dashboard.filterDrawer.showBrands', defaultMessage: 'Show brands' },
  showBrandsWithCount: {
    id: 'dashboard.filterDrawer.showBrandsWithCount',
    defaultMessage: 'Show {totalResults, plural, one {# brand} other {# brands}}',
  },
  higherRewards: { id: 'dashboard.filterDrawer.option.higherRewards', defaultMessage: 'Higher rewards' },
  lowerFees: { id: 'dashboard.filterDrawer.option.lowerFees', defaultMessage: 'Lower fees' },
  // The backticks are part of the id: a catalogue that replaces this text has to write the id with them.
  voucherCodes: { id: '`dashboard.filterDrawer.option.voucherCodes`', defaultMessage: 'Voucher codes' },
});
