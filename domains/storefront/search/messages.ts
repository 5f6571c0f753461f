import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  cancel: { id: 'searchRetailers.cancel', defaultMessage: 'Cancel' },
  recentPurchases: { id: 'searchRetailers.recentPurchases', defaultMessage: 'Recently purchased' },
  recentSearches: { id: 'searchRetailers.recentSearches', defaultMessage: 'Recent searches' },
  youMightAlsoLike: { id: 'searchRetailers.youMightAlsoLike', defaultMessage: 'You might also like' },
  opsText: { id: 'searchRetailers.emptySearch.opsText', defaultMessage: 'Oops..' },
  cannotFindSearchedStore: {
    id: 'searchRetailers.emptySearch.cannotFindSearchedStore',
    defaultMessage:
      "We can't find {searchText} but good news, you can shop at any store you like with Varbo Anywhere. Just tap below.",
  },
  suggestedForYou: {
    id: 'searchRetailers.recommendedSearch.suggestedForYou',
    defaultMessage: 'Suggested for you',
  },
  rewards: { id: 'searchRetailers.recommendedSearch.rewards', defaultMessage: '{amount} rewards |' },
  noFee: { id: 'searchRetailers.recommendedSearch.noFee', defaultMessage: 'No Fee' },
});
