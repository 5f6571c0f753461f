import { defineMessages } from '@/i18n/defineMessages';

/** About paying in a store with the phone. */
export const inStoreMessages = defineMessages({
  payInstore: { id: 'merchant.components.payInstoreTab.payInstore', defaultMessage: 'In store' },
  notAvailable: {
    id: 'merchant.components.payInstoreTab.notAvailable',
    defaultMessage: 'Is not available on your device',
  },
});

export const messages = defineMessages({
  CVV: { id: 'components.varboCard.CVV', defaultMessage: 'CVV' },
  shortExpiry: { id: 'components.varboCard.shortExpiry', defaultMessage: 'EXP' },
  copyCardNo: {
    id: 'components.varboCard.copyCardNo',
    defaultMessage: 'Tap here to copy details to clipboard',
  },
  clickForCardDetails: {
    id: 'components.varboCard.clickForCardDetails',
    defaultMessage: 'Tap card to view details',
  },
  detailsCopied: { id: 'components.purchaseVarboCard.detailsCopied', defaultMessage: 'Card details copied' },

  willCopyCardNumber: {
    id: 'components.purchaseVarboCard.label.willCopy',
    defaultMessage:
      "We'll copy the Varbo card number and take you to your store once the Varbo card is enabled",
  },
  willShowCardDetails: {
    id: 'components.purchaseVarboCard.label.willShowCardDetails',
    defaultMessage: "We'll show the Varbo card details when the Varbo card is enabled",
  },
  onceYouTap: {
    id: 'components.purchaseVarboCard.label.onceYouTap',
    defaultMessage:
      "Once you tap {payButtonLabel} we'll enable the Varbo card and you can tap and pay in store",
  },
  tapToCopy: {
    id: 'components.purchaseVarboCard.label.tapToCopy',
    defaultMessage: 'Tap to copy card number',
  },
  cardCopied: { id: 'components.purchaseVarboCard.label.cardCopied', defaultMessage: 'Card number copied' },
  cardEnabledTapAndPay: {
    id: 'components.purchaseVarboCard.label.cardEnabledTapAndPay',
    defaultMessage: 'The Varbo card is enabled, simply tap and pay with {walletType}',
  },
});
