import { defineMessages } from '@/i18n/defineMessages';

export const addToWalletMessages = defineMessages({
  title: { id: 'components.addToWallet.title', defaultMessage: 'Something went wrong!' },
  message: { id: 'components.addToWallet.message', defaultMessage: 'Please try again later.' },
  ok: { id: 'components.addToWallet.ok', defaultMessage: 'ok' },
});

export const welcomeMessages = defineMessages({
  title: { id: 'instore.welcome.screen.title', defaultMessage: 'Varbo with {wallet} Pay' },
  convenience: {
    id: 'instore.welcome.screen.convenience',
    defaultMessage:
      'Want the convenience of using Varbo with {wallet} Pay? Add the Varbo card to your wallet now. You can also do this later in Settings.',
  },
  appleFootnote: {
    id: 'instore.welcome.screen.appleFootnote',
    defaultMessage: 'Apple Pay is the easy, secure, and private way to pay.',
  },
  googleFootnote: {
    id: 'instore.welcome.screen.googleFootnote',
    defaultMessage: 'Use your phone to pay contactless or in app in super quick time.',
  },
  skipForNow: { id: 'instore.welcome.screen.skipForNow', defaultMessage: 'Skip For Now' },
});

export const successMessages = defineMessages({
  allDone: { id: 'pushprov.success.allDone', defaultMessage: 'All done!' },
  youCanUse: {
    id: 'pushprov.success.youCanUse',
    defaultMessage: 'You can now use {wallet} without coming to the app first.',
  },
  setYourDefaultToPayIn1: {
    id: 'pushprov.success.setYourDefaultToPayIn1',
    defaultMessage:
      "We've set your default to Pay now so you can start earning {rewardsPercentage} back in Varbo Rewards on every {wallet} transaction. Head to Settings to switch the default to Pay over 6 weeks at any time for a {feeAmount} fee per transaction. It's your choice.",
  },
  setYourDefaultToPayIn4: {
    id: 'pushprov.success.setYourDefaultToPayIn4',
    defaultMessage:
      "Your default is set to Pay over 6 weeks. Head to Settings to switch the default to Pay now and earn {rewardsPercentage} back in Varbo Rewards on every {wallet} transaction. It's your choice.",
  },
  appleNote: {
    id: 'pushprov.success.appleNote',
    defaultMessage: 'Apple Pay is the easy, secure and private way to pay.',
  },
  googleNote: {
    id: 'pushprov.success.googleNote',
    defaultMessage:
      'With privacy and security built into every payment, using Google Pay is safer than swiping your card or paying with cash. Use Google Pay whenever you see these symbols.',
  },
  samsungNote: {
    id: 'pushprov.success.samsungNote',
    defaultMessage:
      'Samsung is a convenient and simple way to make mobile payments with compatible Samsung Galaxy smartphones. Use Samsung Pay whenever you see these symbols.',
  },
  changeDefaultToPayIn1: {
    id: 'pushprov.success.changeDefaultToPayIn1',
    defaultMessage: 'Change default to Pay now',
  },
  changeDefaultToPayIn4: {
    id: 'pushprov.success.changeDefaultToPayIn4',
    defaultMessage: 'Change default to Pay over 6 weeks',
  },
  startShopping: { id: 'pushprov.success.startShopping', defaultMessage: 'Start shopping' },
});

export const addDebitCardMessages = defineMessages({
  addDebitCard: { id: 'merchant.retailer.modals.addDebitCard', defaultMessage: 'Add debit card' },
  addValidDebitCard: {
    id: 'merchant.retailer.modals.addValidDebitCard',
    defaultMessage:
      "Almost there! Just add a valid debit card and you'll be brought back to this page to continue shopping.",
  },
  addValidDebitCardProvision: {
    id: 'merchant.retailer.modals.addValidDebitCardProvision',
    defaultMessage:
      "Almost there! Before you can add Varbo to your digital wallet, you'll need to link your debit card to your account. You'll then be brought back to this page to continue shopping.",
  },
});
