import { defineMessages } from '@/i18n/defineMessages';

/** The titles of the account's pages. */
export const accountMessages = defineMessages({
  varboCardTitle: { id: 'accountNavigator.varboCardTitle', defaultMessage: 'Varbo card' },
  profileTitle: { id: 'accountNavigator.profileTitle', defaultMessage: 'Personal details' },
  annualStatements: { id: 'accountNavigator.annualStatements', defaultMessage: 'Annual statements' },
  subscription: { id: 'accountNavigator.subscription', defaultMessage: 'Subscription' },
  boost: { id: 'accountNavigator.boost', defaultMessage: 'Boost' },
  updateDetailsTitle: { id: 'accountNavigator.updateDetailsTitle', defaultMessage: 'Update details' },
  debitCardTitle: { id: 'accountNavigator.debitCardTitle', defaultMessage: 'Debit card' },
  connectedAccounts: { id: 'accountNavigator.connectedAccounts', defaultMessage: 'Connected accounts' },
  privacySettings: { id: 'accountNavigator.privacySettings', defaultMessage: 'Privacy settings' },
  purchaseSettings: { id: 'accountNavigator.purchaseSettings', defaultMessage: 'Purchase settings' },
  outstandingTasks: { id: 'accountNavigator.outstandingTasks', defaultMessage: 'Almost there' },
  autoBilling: { id: 'accountNavigator.autoBilling', defaultMessage: 'Auto Billing' },
  snooze: { id: 'accountNavigator.snooze', defaultMessage: 'Snooze' },
  appIcon: { id: 'accountNavigator.appIcon', defaultMessage: 'App Icon Settings' },

  addDebitCard: { id: 'accountNavigator.debitCard', defaultMessage: 'Add Debit Card' },
  updateDebitCard: { id: 'accountNavigator.updateDebitCard', defaultMessage: 'Update Debit Card' },
  confirmCardDetails: { id: 'accountNavigator.confirmCardDetails', defaultMessage: 'Confirm Debit Card' },

  apple: { id: 'accountNavigator.apple', defaultMessage: 'Apple Pay Default' },
  google: { id: 'accountNavigator.google', defaultMessage: 'Google Pay Default' },
  samsung: { id: 'accountNavigator.samsung', defaultMessage: 'Samsung Pay Default' },
  defaultWallet: { id: 'accountNavigator.defaultWallet', defaultMessage: 'Wallet Default' },
});

/** The tabs of the purchases. */
export const purchasesMessages = defineMessages({
  purchases: { id: 'purchasesNavigator.purchases', defaultMessage: 'Purchases' },
  upcoming: { id: 'purchasesNavigator.upcoming', defaultMessage: 'Upcoming ({amount})' },
  upcomingUncounted: { id: 'purchasesNavigator.upcomingUncounted', defaultMessage: 'Upcoming' },
});
