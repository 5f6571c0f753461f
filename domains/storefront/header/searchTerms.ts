import { defineMessages } from '@/i18n/defineMessages';

/** The hints that take turns in the search box. */
export const searchTerms = defineMessages({
  searchPlaceholder0: {
    id: 'components.searchBar.online.searchPlaceholder',
    defaultMessage: 'Search any online store',
  },
  searchPlaceholder1: {
    id: 'components.searchBar.online.searchPlaceholder1',
    defaultMessage: 'Search River Island, Boohoo...',
  },
  searchPlaceholder2: {
    id: 'components.searchBar.online.searchPlaceholder2',
    defaultMessage: 'Search Nike, Sports Shoes...',
  },
  searchPlaceholder3: {
    id: 'components.searchBar.online.searchPlaceholder3',
    defaultMessage: 'Search Iceland...',
  },
  searchPlaceholder4: {
    id: 'components.searchBar.online.searchPlaceholder4',
    defaultMessage: 'Search any online store',
  },
  searchPlaceholder5: {
    id: 'components.searchBar.online.searchPlaceholder5',
    defaultMessage: 'Search Gopuff, Morrisons...',
  },
  searchPlaceholder6: {
    id: 'components.searchBar.online.searchPlaceholder6',
    defaultMessage: 'Search Uber Eats...',
  },
  searchPlaceholder7: {
    id: 'components.searchBar.online.searchPlaceholder7',
    defaultMessage: 'Search Amazon, Ebay...',
  },
});
