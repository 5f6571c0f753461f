import { defineMessages } from '@/i18n/defineMessages';

export const agreementMessages = defineMessages({
  agreeWithThis: { id: 'merchant.retailer.modals.agreeWithThis', defaultMessage: 'Sign and agree' },
  signaturePlaceholder: {
    id: 'merchant.retailer.modals.signaturePlaceholder',
    defaultMessage: 'Sign name here',
  },
  signatureNotValid: {
    id: 'merchant.retailer.modals.signatureNotValid',
    defaultMessage: 'Please enter only letters, hyphens and full-stops',
  },
  document: { id: 'purchase.agreements.document', defaultMessage: 'Agreement' },
  larger: { id: 'purchase.agreements.larger', defaultMessage: 'Larger' },
  smaller: { id: 'purchase.agreements.smaller', defaultMessage: 'Smaller' },
  notShown: {
    id: 'purchase.agreements.notShown',
    defaultMessage: "We couldn't show your agreement.",
  },
  autoBillingTerms: { id: 'purchase.agreements.autoBillingTerms', defaultMessage: 'Auto billing terms' },
});
