import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  purchaseSettings: { id: 'rootNavigator.purchaseSettings', defaultMessage: 'Purchase Settings' },
  creditLimit: { id: 'onboarding.creditLimit.creditDialTitle', defaultMessage: 'Your credit limit' },
  categories: { id: 'rootNavigator.categories', defaultMessage: 'Categories' },
});
