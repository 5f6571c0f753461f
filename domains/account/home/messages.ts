import { defineMessages } from '@/i18n/defineMessages';

export const settingsMessages = defineMessages({
  myAccount: { id: 'settings.v4.myAccount', defaultMessage: 'My Account' },
  varboBedrock: { id: 'settings.varboBedrock', defaultMessage: 'Varbo Bedrock' },
  varboKeystone: { id: 'settings.varboKeystone', defaultMessage: 'Varbo Keystone' },

  personalDetails: { id: 'settings.v4.personalDetails', defaultMessage: 'Personal details' },
  annualStatements: { id: 'settings.v4.annualStatements', defaultMessage: 'Annual Statements' },
  varboCard: { id: 'settings.varboCard', defaultMessage: 'Varbo card' },
  debitCard: { id: 'settings.debitCard', defaultMessage: 'Debit card' },
  paymentCards: { id: 'settings.v4.paymentCards', defaultMessage: 'Linked Cards' },
  addDebitCard: { id: 'settings.v4.addDebitCard', defaultMessage: 'Add Debit Card' },
  openBanking: { id: 'settings.v4.openBanking', defaultMessage: 'Connected accounts' },
  openBankingConnect: { id: 'settings.v4.openBankingConnect', defaultMessage: 'Connect my account' },
  limit: { id: 'settings.v4.limit', defaultMessage: 'Limit' },
  privacy: { id: 'settings.privacy', defaultMessage: 'Privacy settings' },
  appIcon: { id: 'settings.appIcon', defaultMessage: 'App Icon' },
  subscription: { id: 'settings.subscription', defaultMessage: 'Subscription' },
  refer: { id: 'settings.refer', defaultMessage: 'Refer and earn' },
  logout: { id: 'settings.logout', defaultMessage: 'Log out' },
  playground: { id: 'settings.playground', defaultMessage: 'Playground' },
});
