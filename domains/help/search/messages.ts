import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  searchPlaceholder: { id: 'help.helpSearch.searchPlaceholder', defaultMessage: 'Type your question here' },
  cancel: { id: 'help.helpSearch.cancel', defaultMessage: 'Cancel' },
  noResults: { id: 'help.helpSearch.noResults', defaultMessage: 'No related articles found' },
  topSearches: { id: 'help.helpSearch.topSearches', defaultMessage: 'Top searches' },
  howToUseVarbo: { id: 'help.helpSearch.howToUseVarbo', defaultMessage: 'How to use Varbo' },
  activateCard: { id: 'help.helpSearch.activateCard', defaultMessage: 'Activate card' },
  closeAccount: { id: 'help.helpSearch.closeAccount', defaultMessage: 'Close account' },
  cantPayBack: { id: 'help.helpSearch.cantPayBack', defaultMessage: "Can't pay back" },
  linkingDebitCard: { id: 'help.helpSearch.linkingDebitCard', defaultMessage: 'Linking debit card' },
});
