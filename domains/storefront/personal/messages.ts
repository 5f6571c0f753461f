import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  shopAgain: { id: 'shopsAgainSlider.shopAgain', defaultMessage: 'Shop again' },
  recommendations: { id: 'storefront.shuffle.title', defaultMessage: 'Recommendations for you' },
  shuffle: { id: 'storefront.shuffle.shuffle', defaultMessage: 'Shuffle' },
});
