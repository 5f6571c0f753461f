import { defineMessages } from '@/i18n/defineMessages';

export const buttonMessages = defineMessages({
  findOutMore: { id: 'paymentDetails.payDrawer.drawerButtons.findOutMore', defaultMessage: 'Find out more' },
  done: { id: 'paymentDetails.payDrawer.drawerButtons.done', defaultMessage: 'Done' },
  continue: { id: 'paymentDetails.payDrawer.drawerButtons.continue', defaultMessage: 'Continue' },
  payNow: { id: 'paymentDetails.payDrawer.drawerButtons.payNow', defaultMessage: 'Pay now' },
});
