import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  rewards: { id: 'retailerResults.rewards', defaultMessage: '{amount} rewards' },
  fee: { id: 'retailerResults.fee', defaultMessage: '{amount} fee' },
  noFee: { id: 'retailerResults.noFee', defaultMessage: 'No fees' },
});
