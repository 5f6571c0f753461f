import { defineMessages } from '@/i18n/defineMessages';

export const drawerMessages = defineMessages({
  whereToPayTitle: {
    id: 'purchase.ecjDrawer.whereToPay.title',
    defaultMessage: 'Where do you want to pay?',
  },
  howYouLikeToPay: {
    id: 'purchase.ecjDrawer.howToPayScreen.howYouLikeToPay',
    defaultMessage: 'How do you want to pay?',
  },
  anywhereSubtitle: { id: 'purchase.ecjDrawer.anywhere.SubTitle', defaultMessage: 'Varbo Anywhere' },
  voucherAvailable: {
    id: 'purchase.ecjDrawer.voucherAvailable',
    defaultMessage: 'Enable your card to view vouchers',
  },
  buttonTitle: { id: 'purchase.ecjDrawer.howToPayScreen.button.title', defaultMessage: 'Continue' },
  online: { id: 'purchase.ecj.whereToPay.online', defaultMessage: 'Online' },
  inStore: { id: 'purchase.ecj.whereToPay.inStore', defaultMessage: 'In-store' },
  spendRewards: { id: 'purchase.ecj.rewards.useRewards', defaultMessage: 'Use {amount} rewards' },
  discountNextPurchase: {
    id: 'purchase.ecj.rewards.discountNextPurchase',
    defaultMessage: 'Discount next purchase',
  },
});
