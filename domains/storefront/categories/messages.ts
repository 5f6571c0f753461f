import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  seeAll: { id: 'merchant.retailer.categoriesListItem.seeAll', defaultMessage: 'See all {categoryName}' },
});
