import { defineMessages } from '@/i18n/defineMessages';

export const faceMessages = defineMessages({
  EXP: { id: 'purchase.components.varbo.card.EXP', defaultMessage: 'EXP:' },
  CVV: { id: 'purchase.components.varbo.card.CVV', defaultMessage: 'CVV:' },
  successCopyNumber: {
    id: 'purchase.components.varbo.card.successCopyNumber',
    defaultMessage: 'Card number copied',
  },
  successCopyExpiry: {
    id: 'purchase.components.varbo.card.successCopyExpiry',
    defaultMessage: 'Card expiry copied',
  },
  successCopyCVV: { id: 'purchase.components.varbo.card.successCopyCVV', defaultMessage: 'Card CVV copied' },
  tapToCopy: {
    id: 'purchase.components.varbo.card.tapToCopy',
    defaultMessage: 'Tap each section to copy your details',
  },
  error: {
    id: 'purchase.components.varbo.card.error',
    defaultMessage: 'Sorry, there was a problem loading your card details.',
  },
});

export const detailsMessages = defineMessages({
  name: { id: 'varboCard.drawer.name', defaultMessage: 'Card holder name' },
  cardNumber: { id: 'varboCard.drawer.cardNumber', defaultMessage: 'Card number' },
  expiry: { id: 'varboCard.drawer.expiry', defaultMessage: 'EXP' },
  cvv: { id: 'varboCard.drawer.cvv', defaultMessage: 'CVV' },
  successCopyName: { id: 'varboCard.drawer.successCopyName', defaultMessage: 'Card name copied' },
  successCopyNumber: { id: 'varboCard.drawer.successCopyNumber', defaultMessage: 'Card number copied' },
  successCopyExpiry: { id: 'varboCard.drawer.successCopyExpiry', defaultMessage: 'Card expiry copied' },
  successCopyCVV: { id: 'varboCard.drawer.successCopyCVV', defaultMessage: 'Card CVV copied' },
});
