import { defineMessages } from '@/i18n/defineMessages';

export const { bannerText } = defineMessages({
  bannerText: {
    id: 'merchant.components.basketBanner.bannerText',
    defaultMessage: 'Make sure your {companyName} basket is empty before you enable your card',
  },
});
