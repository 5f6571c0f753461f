import { defineMessages } from '@/i18n/defineMessages';

export const screenMessages = defineMessages({
  toYourStoreOnline: {
    id: 'purchase.ecj.enable.card.screen.toYourStoreOnline',
    defaultMessage: 'We’re taking you to your store',
  },
  toYourStoreInstore: {
    id: 'purchase.ecj.enable.card.screen.toYourStoreInstore',
    defaultMessage: 'Enable your card to shop in-store',
  },
  toYourStoreOnlineAnywhere: {
    id: 'purchase.ecj.enable.card.screen.toYourStoreOnlineAnywhere',
    defaultMessage: 'Enable your card to go to your store',
  },
  readyToPay: { id: 'purchase.ecj.enable.card.screen.readyToPay', defaultMessage: 'Pay with Varbo' },
  comeBack: {
    id: 'purchase.ecj.enable.card.screen.comeBack',
    defaultMessage: 'Come back later to copy your card details and voucher code',
  },
  tapToCopy: {
    id: 'purchase.ecj.enable.card.screen.tapToCopy',
    defaultMessage: 'Tap to copy card details and voucher code',
  },
  genericErrorMessage: {
    id: 'purchase.ecj.enable.card.screen.genericErrorMessage',
    defaultMessage: 'Oops, something went wrong.',
  },
  cardNotChecked: {
    id: 'purchase.ecj.enable.card.screen.cardNotChecked',
    defaultMessage: "We couldn't check whether your card is enabled.",
  },
});

export const controlMessages = defineMessages({
  openGooglePay: {
    id: 'purchase.ecj.enableCard.section.openGooglePay',
    defaultMessage: 'Open Google Pay',
  },
  enableCard: { id: 'purchase.ecj.enableCard.section.enableCard', defaultMessage: 'Enable card' },
});

export const countdownMessages = defineMessages({
  enableCard: { id: 'purchase.ecj.store.countdown.button.enableCard', defaultMessage: 'Enable card' },
  goToStore: { id: 'purchase.ecj.store.countdown.button.goToStore', defaultMessage: 'Go to store' },
});

export const voucherMessages = defineMessages({
  title: { id: 'purchase.ecj.vouchers.details.section.title', defaultMessage: 'Vouchers available' },
  copied: {
    id: 'purchase.ecj.vouchers.details.section.voucherCode.copied',
    defaultMessage: 'Copied successfully!',
  },
  termsHeading: {
    id: 'purchase.ecj.vouchers.details.section.voucherCode.termsHeading',
    defaultMessage: 'Offer terms',
  },
  readMore: {
    id: 'purchase.ecj.vouchers.details.section.voucherCode.readMore',
    defaultMessage: 'Read {value}',
  },
  failure: {
    id: 'purchase.ecj.vouchers.details.section.failure',
    defaultMessage: "We couldn't load the vouchers.",
  },
});

export const paymentMessages = defineMessages({
  title: { id: 'purchase.ecj.payment.details.section.title', defaultMessage: "How you'll pay" },
  rewardsApplied: {
    id: 'purchase.ecj.payment.details.section.rewardsApplied',
    defaultMessage: 'Rewards applied {rewardsAmountFormatted}',
  },
  payInOne: { id: 'purchase.ecj.payment.details.section.payInOne', defaultMessage: 'Pay now' },
  payOverSix: { id: 'purchase.ecj.payment.details.section.payOver6', defaultMessage: 'Pay over 6 weeks' },
  payOverThree: {
    id: 'purchase.ecj.payment.details.section.payOverThree',
    defaultMessage: 'Pay over 3 months',
  },
  payInOneDescription: {
    id: 'purchase.ecj.payment.details.section.payInOneDescription',
    defaultMessage:
      'The full purchase amount will be taken from your linked debit card at the time of purchase.',
  },
  payOverSixDescription: {
    id: 'purchase.ecj.payment.details.section.payOverSixDescription',
    defaultMessage: 'Pay {downPayment}% now and the rest in three fortnightly instalments',
  },
  payOverThreeDescription: {
    id: 'purchase.ecj.payment.details.section.payOverThreeDescription',
    defaultMessage: 'Pay 25% now and the rest in three monthly instalments',
  },
});
