import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  noFees: { id: 'components.retailerCard.noFees', defaultMessage: 'No fees' },
  inRewards: { id: 'components.retailerCard.inRewards', defaultMessage: '{rewards} rewards' },
  payOver3Months: { id: 'components.retailerCard.payOver3Months', defaultMessage: 'Pay over 3 months' },
});
