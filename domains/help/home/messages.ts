import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  hello: { id: 'help.hello', defaultMessage: 'Hey {firstName}, how can we help you?' },
  searchPlaceholder: {
    id: 'help.components.searchPlaceholder.searchPlaceholder',
    defaultMessage: 'Type your question here',
  },
  continueChatting: {
    id: 'help.components.continueChatting.text',
    defaultMessage: 'Continue chatting with us',
  },

  quickLinks: { id: 'help.quickLinks.quickLinks', defaultMessage: 'Quick links' },
  gettingStarted: { id: 'help.quickLinks.gettingStarted', defaultMessage: 'Getting started' },
  limitChanges: { id: 'help.quickLinks.limitChanges', defaultMessage: 'Limit changes' },
  refunds: { id: 'help.quickLinks.refunds', defaultMessage: 'Refunds' },
  cardNotWorking: { id: 'help.quickLinks.cardNotWorking', defaultMessage: 'Card not working' },
  cantPayBack: { id: 'help.quickLinks.cantPayBack', defaultMessage: "Can't pay back" },
  linkingDebitCard: { id: 'help.quickLinks.linkingDebitCard', defaultMessage: 'Linking debit card' },

  recentPurchases: {
    id: 'help.components.recentPurchases.title',
    defaultMessage: 'Need help with a transaction?',
  },
  videos: { id: 'help.components.carouselVideos.title', defaultMessage: 'Watch our quick guides' },

  documents: { id: 'help.components.legalDocuments.documentsTitle', defaultMessage: 'Legal Documents' },
  termsAndConditions: {
    id: 'help.components.legalDocuments.termsAndConditions',
    defaultMessage: 'Terms of Use',
  },
  privacyPolicy: { id: 'help.components.legalDocuments.privacyPolicy', defaultMessage: 'Privacy Policy' },
  eSignConsent: { id: 'help.components.legalDocuments.eSignConsent', defaultMessage: 'E-Sign Consent' },
  loanAgreement: { id: 'help.components.legalDocuments.loanAgreement', defaultMessage: 'Loan Agreement' },
});
