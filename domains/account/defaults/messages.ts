import { defineMessages } from '@/i18n/defineMessages';

export const purchaseSettingsMessages = defineMessages({
  purchaseSettings: { id: 'settings.varboCard.purchaseSettings', defaultMessage: 'Purchase settings' },
  defaultPurchaseSettings: {
    id: 'settings.varboCard.defaultPurchaseSettings',
    defaultMessage: 'Default purchase settings',
  },
  defaultPurchase: {
    id: 'settings.varboCard.defaultPurchase',
    defaultMessage:
      'Your default purchase setting lets you choose your preferred way to pay online and in-store.\u200b',
  },
  youllAlwaysBeAble: {
    id: 'settings.varboCard.youllAlwaysBeAble',
    defaultMessage:
      'You’ll always be able to override this setting when you enable your card but otherwise we’ll process each purchase as per your default.',
  },
  dontWorry: {
    id: 'settings.varboCard.dontWorry',
    defaultMessage: 'Don’t worry – you can change this at any time.',
  },
  default: { id: 'settings.varboCard.default', defaultMessage: 'Default purchase settings' },
  pay1Button: { id: 'settings.varboCard.pay1Button', defaultMessage: 'Pay now' },
  pay4Button: { id: 'settings.varboCard.pay4Button', defaultMessage: 'Pay over 6 weeks' },
  payIn1Description: {
    id: 'settings.varboCard.payIn1Description',
    defaultMessage:
      "Pay now transactions will earn {rewardsPercentage} back in Varbo Rewards if you don't enable your card.",
  },
  payIn4Description: {
    id: 'settings.varboCard.payIn4Description',
    defaultMessage:
      'Pay over 6 weeks transactions will incur a {fee} fee. Enable your card before checkout for a smaller fee or no fee at all. Transactions under {minimumSpend} will default to Pay now.',
  },
});

export const walletMessages = defineMessages({
  description: {
    id: 'settings.features.varboUnlocked.description',
    defaultMessage:
      'Simply set your default payment preference below to use Varbo with {walletName} online and in store without coming to the app.',
  },
  wallet: { id: 'settings.features.varboUnlocked.wallet', defaultMessage: '{walletName}' },
  digitalWallet: { id: 'settings.features.varboUnlocked.digitalWallet', defaultMessage: 'digital wallet' },
  yourDigitalWallet: {
    id: 'settings.features.varboUnlocked.yourDigitalWallet',
    defaultMessage: 'your digital wallet',
  },
  pay1Button: { id: 'settings.features.varboUnlocked.pay1Button', defaultMessage: 'Pay now' },
  pay4Button: { id: 'settings.features.varboUnlocked.pay4Button', defaultMessage: 'Pay over 6 weeks' },
  pay1Description: {
    id: 'settings.features.varboUnlocked.pay1Description',
    defaultMessage:
      "Your {walletName} transactions will be processed as Pay now and you'll earn {rewardsPercentage} back in Varbo Rewards.",
  },
  pay4Description: {
    id: 'settings.features.varboUnlocked.pay4Description',
    defaultMessage:
      "Your {walletName} transactions will be processed as Pay over 6 weeks for a {feeAmount} fee, unless you spend under {minimumSpend}. If you do, you'll Pay now and earn {rewardsPercentage} back in Varbo Rewards.",
  },
  payIn4Free: {
    id: 'settings.features.varboUnlocked.payIn4Free',
    defaultMessage: 'Want to Pay over 6 weeks for free? {findOutMore}',
  },
  findOutMore: { id: 'settings.features.varboUnlocked.findOutMore', defaultMessage: 'Find out more' },
  modalTitle: {
    id: 'settings.features.varboUnlocked.modalTitle',
    defaultMessage: 'Want to Pay over 6 weeks for free?',
  },
  modalDescription: {
    id: 'settings.features.varboUnlocked.modalDescription',
    defaultMessage:
      'You can still Pay over 6 weeks at thousands of online stores for free. Simply come to the app, search for your store and enable your card before checking out online',
  },
  modalButton: { id: 'settings.features.varboUnlocked.modalButton', defaultMessage: 'Got it' },
});

export const confirmationMessages = defineMessages({
  title: {
    id: 'settings.features.varboUnlockedConfirmation.title',
    defaultMessage: 'Switch your default to Pay {changeToBNPL, select, true {over 6 weeks} other {now}}?',
  },
  descriptionPayIn4: {
    id: 'settings.features.varboUnlockedConfirmation.descriptionPayIn4',
    defaultMessage:
      "Every time you spend {minimumSpend} or more online or in store, you'll pay {downpaymentPercent}% up front and split the rest over six weeks for a {feeAmount} fee. For a smaller fee or no fee at all, search for your store in the app and enable your card before checkout.",
  },
  descriptionPayIn1: {
    id: 'settings.features.varboUnlockedConfirmation.descriptionPayIn1',
    defaultMessage:
      "So you'd like to Pay now without coming to the Varbo app first, we've got you covered! Every time you spend online or in store, you'll Pay now and earn {rewardsPercentage} back in Varbo Rewards.",
  },
  yourDigitalWallet: {
    id: 'settings.features.varboUnlockedConfirmation.yourDigitalWallet',
    defaultMessage: 'your digital wallet',
  },
  cancel: { id: 'settings.features.varboUnlockedConfirmation.cancel', defaultMessage: 'Cancel' },
  confirm: { id: 'settings.features.varboUnlockedConfirmation.confirm', defaultMessage: 'Confirm' },
});
