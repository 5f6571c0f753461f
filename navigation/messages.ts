import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  purchaseSettings: { id: 'rootNavigator.purchaseSettings', defaultMessage: 'Purchase Settings' },
  categories: { id: 'rootNavigator.categories', defaultMessage: 'Categories' },
});
