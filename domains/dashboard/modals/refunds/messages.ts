import { defineMessages } from '@/i18n/defineMessages';

export const refundMessages = defineMessages({
  doIt: { id: 'components.modals.unmatchRefund.doIt', defaultMessage: 'Do it' },
  next: { id: 'components.modals.unmatchRefund.next', defaultMessage: 'Next' },
  previous: { id: 'components.modals.unmatchRefund.previous', defaultMessage: 'Previous' },
  raiseAdispute: {
    id: 'components.modals.unmatchRefund.raiseAdispute',
    defaultMessage: 'Raise a dispute?',
  },
  customerSupport: {
    id: 'components.modals.unmatchRefund.customerSupport',
    defaultMessage: 'Customer support',
  },
  returnText: {
    id: 'components.modals.unmatchRefund.returnText',
    defaultMessage: '{retailer} return {amount}',
  },
  whereUnMatchToGo: {
    id: 'components.modals.unmatchRefund.whereUnMatchToGo',
    defaultMessage: 'Where would you like it to go?',
  },
  checkConfirmReturn: {
    id: 'components.modals.unmatchRefund.checkConfirmReturn',
    defaultMessage: 'Double check and confirm your returns. FYI – This can’t be changed later.',
  },
  returnsText: { id: 'components.modals.unmatchRefund.returnsText', defaultMessage: 'Returns {amount}' },
});
