import { defineMessages } from '@/i18n/defineMessages';

/** What the vault's fields say when they are refused. */
export const refusals = defineMessages({
  cardNumber: { id: 'vaultFields.refused.cardNumber', defaultMessage: 'Check your card number' },
  expiryDate: { id: 'vaultFields.refused.expiryDate', defaultMessage: 'Check the date' },
  securityCode: { id: 'vaultFields.refused.securityCode', defaultMessage: 'Check the code' },
});
