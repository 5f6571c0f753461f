import { defineMessages } from '@/i18n/defineMessages';

export const detailsMessages = defineMessages({
  makePayment: { id: 'paymentDetails.makePayment', defaultMessage: 'Make a payment' },
  snoozeNextInstalment: {
    id: 'paymentDetails.snoozeNextInstalment',
    defaultMessage: 'Snooze next instalment',
  },
  snoozeEverything: { id: 'paymentDetails.snoozeEverything', defaultMessage: 'Snooze everything' },
  supportButtonHelp: {
    id: 'paymentDetails.supportButtonHelp',
    defaultMessage: 'Get help with this transaction?',
  },
  orderNumberCopied: { id: 'paymentDetails.orderNumberCopied', defaultMessage: 'Order number copied' },
});

export const summaryMessages = defineMessages({
  orderNumber: { id: 'paymentDetails.paymentSummary.orderNumber', defaultMessage: 'Order#' },
  paymentType: { id: 'paymentDetails.paymentSummary.paymentType', defaultMessage: 'Payment type' },
  type: {
    id: 'paymentDetails.paymentSummary.type',
    defaultMessage:
      '{productName, select, PAY_NOW {Pay now} PAY_OVER_6_WEEKS {Pay over 6 weeks} PAY_OVER_3_MONTHS {Pay over 3 months} other {Pay now}}',
  },
  purchaseAmount: { id: 'paymentDetails.paymentSummary.purchaseAmount', defaultMessage: 'Purchase amount' },
  paidWithRewards: {
    id: 'paymentDetails.paymentSummary.paidWithRewards',
    defaultMessage: 'Paid with rewards',
  },
  fee: { id: 'paymentDetails.paymentSummary.fee', defaultMessage: 'Fee' },
  total: { id: 'paymentDetails.paymentSummary.total', defaultMessage: 'Total' },
  remainingAmount: {
    id: 'paymentDetails.paymentSummary.remainingAmount',
    defaultMessage: 'Remaining amount',
  },
});

export const paymentMessages = defineMessages({
  transactionOverdue: {
    id: 'paymentDetails.paymentMessage.transactionOverdue',
    defaultMessage: 'You have an overdue payment of {amount} for this purchase.',
  },
  purchaseCoveredByVarbo: {
    id: 'paymentDetails.paymentMessage.purchaseCoveredByVarbo',
    defaultMessage: "We've taken your whole payment at checkout! Now you can sit back and relax.",
  },
  purchaseCoveredByRewards: {
    id: 'paymentDetails.paymentMessage.purchaseCoveredByRewards',
    defaultMessage: 'You have successfully paid with your Varbo rewards.',
  },
});

export const refundMessages = defineMessages({
  weHaveRefundedAmount: {
    id: 'paymentDetails.weHaveRefundedAmount',
    defaultMessage:
      "Nothing left to pay here! We've refunded {amount} to your bank account. It may take 3-5 business days to reach you.",
  },
  weHaveRefundedPartAmount: {
    id: 'paymentDetails.weHaveRefundedPartAmount',
    defaultMessage:
      'We’ve received {amount} for your refund and adjusted your upcoming instalments to reflect what you still owe. Refunds may take 3-5 business days to reach you.',
  },
  weHaveRefundedCompletedAmountTotalPaid: {
    id: 'paymentDetails.weHaveRefundedCompletedAmountTotalPaid',
    defaultMessage:
      'As you’ve already paid {paid}, we’ve refunded {amount} to your bank account. It may take 3-5 business days to reach you.',
  },
  weHaveRefundedCompletedAmount: {
    id: 'paymentDetails.weHaveRefundedCompletedAmount',
    defaultMessage:
      'As you’ve already paid {paid}, we’ve refunded {amount} to your bank account and cancelled any upcoming payments. It may take 3-5 business days to reach you.',
  },
});

export const scheduleMessages = defineMessages({
  payment: { id: 'paymentDetails.transactionDetails.payment', defaultMessage: 'Payment' },
  date: { id: 'paymentDetails.transactionDetails.date', defaultMessage: 'Date' },
  dueDate: { id: 'paymentDetails.transactionDetails.dueDate', defaultMessage: 'Due Date' },
  amount: { id: 'paymentDetails.transactionDetails.amount', defaultMessage: 'Amount' },
  paymentInOne: { id: 'paymentDetails.transactionDetails.paymentInOne', defaultMessage: 'Paid in 1' },
  missed: { id: 'paymentDetails.transactionRow.missed', defaultMessage: 'Missed' },
  order: { id: 'paymentDetails.transactionRow.order', defaultMessage: '{index} of {total}' },
  returnText: { id: 'paymentDetails.transactionReturned.returnText', defaultMessage: 'Return' },
});
