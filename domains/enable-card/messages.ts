import { defineMessages } from '@/i18n/defineMessages';

export const taskMessages = defineMessages({
  addDebitCard: { id: 'merchant.retailer.modals.addDebitCard', defaultMessage: 'Add debit card' },
  addValidDebitCard: {
    id: 'merchant.retailer.modals.addValidDebitCard',
    defaultMessage:
      "Almost there! Just add a valid debit card and you'll be brought back to this page to continue shopping.",
  },
  addValidDebitCardProvision: {
    id: 'merchant.retailer.modals.addValidDebitCardProvision',
    defaultMessage:
      "Almost there! Before you can add Varbo to your digital wallet, you'll need to link your debit card to your account. You'll then be brought back to this page to continue shopping.",
  },
  verifyID: { id: 'merchant.retailer.modals.verifyID', defaultMessage: 'Verify ID' },
  accountNearlySetUp: {
    id: 'merchant.retailer.modals.accountNearlySetUp',
    defaultMessage: "Your account is nearly set up. We just need to verify your ID and you're good to go.",
  },
  goToOnfido: { id: 'merchant.retailer.modals.goToOnfido', defaultMessage: 'Go to Onfido' },
});
