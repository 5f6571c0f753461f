import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  walletTotal: {
    id: 'paymentDetails.payDrawer.drawerButtons.walletPaymentsButton.total',
    defaultMessage: 'Total',
  },
});
