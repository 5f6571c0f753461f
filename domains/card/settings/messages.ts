import { defineMessages } from '@/i18n/defineMessages';

export const settingsMessages = defineMessages({
  showCardDetails: { id: 'myCards.varboCard.showCardDetails', defaultMessage: 'Show card details' },
  fetchingDetails: { id: 'myCards.varboCard.fetchingDetails', defaultMessage: 'Fetching card details' },
  a11yCardLabelTouchable: {
    id: 'myCards.varboCard.a11yCardLabelTouchable',
    defaultMessage: 'Varbo Card Touchable',
  },
  apple: { id: 'myCards.varboCard.apple', defaultMessage: 'Apple Pay Default' },
  google: { id: 'myCards.varboCard.google', defaultMessage: 'Google Pay Default' },
  samsung: { id: 'myCards.varboCard.samsung', defaultMessage: 'Samsung Pay Default' },
  defaultWallet: { id: 'myCards.varboCard.defaultWallet', defaultMessage: 'Digital Wallet Default' },
  boost: { id: 'myCards.varboCard.boost', defaultMessage: 'Boost' },
  defaultPurchaseSettings: {
    id: 'myCards.varboCard.defaultPurchaseSettings',
    defaultMessage: 'Default purchase settings',
  },
  autoBilling: { id: 'myCards.varboCard.autoBilling', defaultMessage: 'Auto Billing' },
  snooze: { id: 'myCards.varboCard.snooze', defaultMessage: 'Snooze' },
});

export const sheetMessages = defineMessages({
  title: { id: 'varboCard.drawer.title', defaultMessage: 'Card details' },
  tapToCopy: { id: 'varboCard.drawer.tapToCopy', defaultMessage: 'Tap to copy' },
});
