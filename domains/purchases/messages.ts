import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  /** A purchase without a retailer's name. */
  varboAnywhere: { id: 'paymentDetails.paymentSummary.varboAnywhere', defaultMessage: 'Varbo Anywhere' },
});
