import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  online: { id: 'dashboard.onlineInStoreTabs.online', defaultMessage: 'Online' },
  inStore: { id: 'dashboard.onlineInStoreTabs.inStore', defaultMessage: 'In-Store' },
  varboAnywhere: { id: 'dashboard.varboAnywhereButton.buttonText', defaultMessage: 'Varbo Anywhere' },
  inStorePlaceholder: {
    id: 'components.searchBar.inStore.placeholder',
    defaultMessage: 'Search retailers...',
  },
  onlinePlaceholder: {
    id: 'components.searchBar.online.placeholder',
    defaultMessage: 'Search any online store...',
  },
  categories: { id: 'components.searchBar.online.categories', defaultMessage: 'Categories' },
});
