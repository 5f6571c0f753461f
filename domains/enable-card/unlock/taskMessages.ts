import { defineMessages } from '@/i18n/defineMessages';

export const taskMessages = defineMessages({
  verifyID: { id: 'merchant.retailer.modals.verifyID', defaultMessage: 'Verify ID' },
  accountNearlySetUp: {
    id: 'merchant.retailer.modals.accountNearlySetUp',
    defaultMessage: "Your account is nearly set up. We just need to verify your ID and you're good to go.",
  },
  goToOnfido: { id: 'merchant.retailer.modals.goToOnfido', defaultMessage: 'Go to Onfido' },
});
