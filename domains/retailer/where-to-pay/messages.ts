import { defineMessages } from '@/i18n/defineMessages';

export const whereToPayMessages = defineMessages({
  whereToPay: {
    id: 'merchant.components.chooseWhereToPay.whereToPay',
    defaultMessage: 'Where would you like to pay?',
  },
  payOnline: { id: 'merchant.components.payOnlineTab.payOnline', defaultMessage: 'Online' },
  checkoutWithVarbo: {
    id: 'merchant.components.payOnlineTab.checkoutWithVarbo',
    defaultMessage: 'Checkout with Varbo Anywhere',
  },
  useTapAndPayAtShops: {
    id: 'merchant.components.payInstoreTab.useTapAndPayAtShops',
    defaultMessage: 'Tap & pay with Varbo Anywhere',
  },
  useTapAndPayAtShopsComingSoon: {
    id: 'merchant.components.payInstoreTab.useTapAndPayAtShopsComingSoon',
    defaultMessage: 'Using tap and pay at your favourite shops with Varbo (coming soon).',
  },
});
