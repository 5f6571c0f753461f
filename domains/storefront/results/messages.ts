import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  subCategories: { id: 'merchant.retailer.categoryResults.subCategories', defaultMessage: 'Subcategories' },
  dealsOf: {
    id: 'merchant.retailer.categoryResults.dealsOf',
    defaultMessage: '{currentCountText} {currentCount, plural, one {deal} other {deals}} of {total}',
  },
});
