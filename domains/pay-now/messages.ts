import { defineMessages } from '@/i18n/defineMessages';

/** The texts before a payment. */
export const payNowMessages = defineMessages({
  title: { id: 'paymentDetails.payDrawer.drawerBody.title', defaultMessage: 'Make a payment' },
  confirmCard: { id: 'paymentDetails.payDrawer.drawerBody.confirmCard', defaultMessage: 'Confirm your card' },
  customPaymentTitle: {
    id: 'paymentDetails.payDrawer.drawerBody.customPaymentTitle',
    defaultMessage: 'Make a partial payment',
  },
  allowedCustomAmount: {
    id: 'paymentDetails.payDrawer.drawerBody.allowedCustomAmount',
    defaultMessage: 'You may make a payment between {minimumPayment} and {maximumPayment}.',
  },
  provideCVV: {
    id: 'paymentDetails.payDrawer.drawerBody.provideCVV',
    defaultMessage: 'Please enter your CVV for card ending {cardEnding}',
  },
  cvv: { id: 'paymentDetails.payDrawer.drawerBody.cvv', defaultMessage: 'CVV' },
  makeAPaymentOf: {
    id: 'paymentDetails.payDrawer.drawerBody.makeAPaymentOf',
    defaultMessage: 'Make a payment of {amount}',
  },
  takeThisPaymentFromCard: {
    id: 'paymentDetails.payDrawer.drawerBody.takeThisPaymentFromCard',
    defaultMessage: 'We’ll take this payment from your card ending {cardEnding}.',
  },
  confirm: { id: 'paymentDetails.payDrawer.drawerBody.confirm', defaultMessage: 'Confirm' },
  cancel: { id: 'paymentDetails.payDrawer.drawerBody.cancel', defaultMessage: 'Cancel' },
  done: { id: 'paymentDetails.payDrawer.drawerBody.done', defaultMessage: 'Done' },
  nothingToPay: {
    id: 'paymentDetails.payDrawer.drawerBody.nothingToPay',
    defaultMessage: 'This is already settled.',
  },
});

/** The texts about the outcome of a payment. */
export const outcomeMessages = defineMessages({
  successTitle: { id: 'paymentDetails.payDrawer.drawerBody.successTitle', defaultMessage: 'All sorted' },
  thanksForPayment: {
    id: 'paymentDetails.payDrawer.drawerBody.thanksForPayment',
    defaultMessage: 'Thank you for your payment of {amount}',
  },
  thanksForYourPayment: {
    id: 'paymentDetails.payDrawer.drawerBody.thanksForYourPayment',
    defaultMessage: 'Thanks for your {amount} payment',
  },
  paymentError: {
    id: 'paymentDetails.payDrawer.drawerBody.paymentError',
    defaultMessage: "We couldn't process your payment at this time",
  },
  unknownOutcome: {
    id: 'paymentDetails.payDrawer.drawerBody.unknownOutcome',
    defaultMessage: "We can't tell yet whether your payment went through. Please check before you pay again.",
  },
  generalErrorMessage: {
    id: 'paymentDetails.payDrawer.drawerBody.generalErrorMessage',
    defaultMessage: 'Something went wrong',
  },
  pleaseContactSupport: {
    id: 'paymentDetails.payDrawer.drawerBody.pleaseContactSupport',
    defaultMessage: 'Please contact support',
  },
  cantPayOffEarly: {
    id: 'paymentDetails.payDrawer.drawerBody.cantPayOffEarly',
    defaultMessage: "You can't pay off this payment early",
  },
  insufficientFundsTitle: {
    id: 'paymentDetails.payDrawer.drawerBody.insufficientFundsTitle',
    defaultMessage: 'Insufficient funds',
  },
  tooManyAttemptsTitle: {
    id: 'paymentDetails.payDrawer.drawerBody.tooManyAttemptsTitle',
    defaultMessage: 'Too many payment attempts',
  },
  gotIt: { id: 'paymentDetails.payDrawer.drawerBody.gotIt', defaultMessage: 'Got It' },
});

/** The ways to pay from which the customer chooses. */
export const optionMessages = defineMessages({
  payFullbalance: {
    id: 'paymentDetails.payDrawer.drawerBody.paySingle.payFullbalance',
    defaultMessage: 'Pay the full balance',
  },
  payNextInstalment: {
    id: 'paymentDetails.payDrawer.drawerBody.paySingle.payNextInstalment',
    defaultMessage: 'Pay the next instalment',
  },
  finalPayment: {
    id: 'paymentDetails.payDrawer.drawerBody.paySingle.finalPayment',
    defaultMessage: 'Final payment',
  },
  makeACustomPayment: {
    id: 'paymentDetails.payDrawer.drawerBody.paySingle.makeACustomPayment',
    defaultMessage: 'Make a partial payment',
  },
  payOverdue: {
    id: 'paymentDetails.payDrawer.drawerBody.payMultiple.payOverdue',
    defaultMessage: 'Pay overdue',
  },
  paySelectedPeriod: {
    id: 'paymentDetails.payDrawer.drawerBody.payMultiple.paySelectedPeriod',
    defaultMessage: 'Pay selected instalments',
  },
  payTotalOutstanding: {
    id: 'paymentDetails.payDrawer.drawerBody.payMultiple.payTotalOutstanding',
    defaultMessage: 'Pay total outstanding balance',
  },
});

/** For customers who have to prove their identity first. */
export const idvMessages = defineMessages({
  verifyID: { id: 'spend.payNowDrawer.idvRequiredBox.verifyID', defaultMessage: 'Verify ID' },
  accountNearlySetUp: {
    id: 'spend.payNowDrawer.idvRequiredBox.accountNearlySetUp',
    defaultMessage: "Your account is nearly set up. We just need to verify your ID and you're good to go.",
  },
  goToOnfido: { id: 'spend.payNowDrawer.idvRequiredBox.goToOnfido', defaultMessage: 'Go to Onfido' },
});
