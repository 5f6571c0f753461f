import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  trending: { id: 'storefront.retailerTrending.title', defaultMessage: "What's hot" },
  daily: { id: 'storefront.retailerTrending.switchLabel.daily', defaultMessage: 'Daily' },
  weekly: { id: 'storefront.retailerTrending.switchLabel.weekly', defaultMessage: 'Weekly' },
  inRewards: { id: 'storefront.retailerRowSlider.inRewards', defaultMessage: '{rewards} rewards' },
  noFee: { id: 'storefront.retailerRowSlider.noFees', defaultMessage: 'No fee' },
});
