import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'currentLimit'
  | 'ofMaximumLimit'
  | 'maxLimitReached'
  | 'byAmount'
  | 'limitIncreased'
  | 'limitDecreased'
  | 'reachedMaxLimitInfoTitle'
  | 'reachedMaxLimitInfo'
  | 'completedAllTasksInfoTitle'
  | 'completedAllTasksInfo'
  | 'yourPaymentHistory'
  | 'payOnTimeToBoostLimit'
  | 'paymentStreak'
  | 'numPaymentsMadeOnTime'
  | 'onTime'
  | 'lifetimePaymentsMadeOnTime'
>({
  currentLimit: { id: 'creditLimit.currentLimit', defaultMessage: 'Current limit' },
  ofMaximumLimit: {
    id: 'creditLimit.ofMaximumLimit',
    defaultMessage: 'of {maximumLimit} maximum limit',
  },
  maxLimitReached: { id: 'creditLimit.maxLimitReached', defaultMessage: 'Max limit reached' },
  byAmount: { id: 'creditLimit.byAmount', defaultMessage: 'by {amount}' },
  limitIncreased: { id: 'creditLimit.limitIncreased', defaultMessage: 'Increased by {amount}' },
  limitDecreased: { id: 'creditLimit.limitDecreased', defaultMessage: 'Decreased by {amount}' },
  reachedMaxLimitInfoTitle: {
    id: 'creditLimit.reachedMaxLimitInfoTitle',
    defaultMessage: 'Congrats, you’ve reached your max limit.',
  },
  reachedMaxLimitInfo: {
    id: 'creditLimit.reachedMaxLimitInfo',
    defaultMessage: 'Keep using Varbo regularly and paying on time to keep your credit limit stable.',
  },
  completedAllTasksInfoTitle: {
    id: 'creditLimit.completedAllTasksInfoTitle',
    defaultMessage: 'Nice work.',
  },
  completedAllTasksInfo: {
    id: 'creditLimit.completedAllTasksInfo',
    defaultMessage:
      'Keep using Varbo regularly and paying on time and your credit limit could increase again.',
  },
  yourPaymentHistory: { id: 'creditLimit.yourPaymentHistory', defaultMessage: 'Your payment history' },
  payOnTimeToBoostLimit: {
    id: 'creditLimit.payOnTimeToBoostLimit',
    defaultMessage: 'Pay on time to boost your limit',
  },
  paymentStreak: { id: 'creditLimit.paymentStreak', defaultMessage: 'Payment streak' },
  numPaymentsMadeOnTime: {
    id: 'creditLimit.numPaymentsMadeOnTime',
    defaultMessage: 'Number of payments made on time in a row.',
  },
  onTime: { id: 'creditLimit.onTime', defaultMessage: 'Paid on time' },
  lifetimePaymentsMadeOnTime: {
    id: 'creditLimit.lifetimePaymentsMadeOnTime',
    defaultMessage: 'Total number of payments made on time.',
  },
});
