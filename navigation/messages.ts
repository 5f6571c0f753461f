import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  purchaseSettings: { id: 'rootNavigator.purchaseSettings', defaultMessage: 'Purchase Settings' },
  categories: { id: 'rootNavigator.categories', defaultMessage: 'Categories' },
});
