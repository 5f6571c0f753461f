import { defineMessages } from '@/i18n/defineMessages';

export const chartMessages = defineMessages({
  today: { id: 'ecj.payment.chart.today', defaultMessage: 'Today' },
  weeks: { id: 'ecj.payment.chart.weeks', defaultMessage: 'weeks' },
  months: { id: 'ecj.payment.chart.months', defaultMessage: 'months' },
});

export const tabMessages = defineMessages({
  payOver6Weeks: { id: 'purchase.ecj.payOver6WeeksTab.payOver6Weeks', defaultMessage: 'Pay over 6 weeks' },
  payOver6WeeksDescription: {
    id: 'purchase.ecj.payOver6WeeksTab.description',
    defaultMessage: 'Pay {downPayment}% now and the rest in three fortnightly instalments',
  },
  payOver3Months: {
    id: 'purchase.ecj.payOver3MonthsTab.payOver3Months',
    defaultMessage: 'Pay over 3 months',
  },
  payOver3MonthsDescription: {
    id: 'purchase.ecj.payOver3MonthsTab.description',
    defaultMessage: 'Pay 25% now and the rest in three monthly instalments',
  },
  payNow: { id: 'purchase.ecj.payNowTab.payNow', defaultMessage: 'Pay now' },
  fullAmountTaken: {
    id: 'purchase.ecj.payNowTab.fullAmountTaken',
    defaultMessage:
      'The full purchase amount will be taken from your linked debit card at the time of purchase.',
  },
  rewards: { id: 'purchase.ecj.payNowTab.rewards', defaultMessage: '{amount} Rewards' },
  upTo: {
    id: 'purchase.ecj.purchaseTabElements.upTo',
    defaultMessage:
      'Up to {spendLimit}{hasMinLimit, select, true { (minimum purchase {minimumAmount})} other {}}',
  },
  fee: { id: 'purchase.ecj.purchaseTabElements.fee', defaultMessage: '{fee} fee' },
  noFees: { id: 'purchase.ecj.purchaseTabElements.noFees', defaultMessage: 'No fees' },
});
