import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'varbo.express.payment.approval.screen.title', defaultMessage: 'Approval request' },
  purchaseAmount: {
    id: 'varbo.express.payment.approval.screen.purchaseAmount',
    defaultMessage: 'Purchase amount',
  },
  approvePayment: {
    id: 'varbo.express.payment.approval.screen.approvePayment',
    defaultMessage: 'Approve payment',
  },
  cancelPayment: {
    id: 'varbo.express.payment.approval.screen.cancelPayment',
    defaultMessage: 'Cancel payment',
  },
  paymentApproved: {
    id: 'varbo.express.payment.approval.screen.paymentApproved',
    defaultMessage: 'Payment approved',
  },
  approvalConfirmMessage: {
    id: 'varbo.express.payment.approval.screen.approvalConfirmMessage',
    defaultMessage: 'You can now return to {merchant}.',
  },
  continue: { id: 'varbo.express.payment.approval.screen.continue', defaultMessage: 'Continue' },
  paymentCancelled: {
    id: 'varbo.express.payment.approval.screen.paymentCancelled',
    defaultMessage: 'Payment cancelled',
  },
  cancelConfirmMessage: {
    id: 'varbo.express.payment.approval.screen.cancelConfirmMessage',
    defaultMessage: 'If you cancelled this payment by accident, you can go back to {merchant} and try again.',
  },
  dontRecogniseTransaction: {
    id: 'varbo.express.payment.approval.screen.dontRecogniseTransaction',
    defaultMessage: 'Don’t recognise this transaction?',
  },
});
