import { defineMessages } from '@/i18n/defineMessages';

export const { howYoullPay } = defineMessages({
  howYoullPay: { id: 'merchant.components.howYoullPay', defaultMessage: 'How do you want to pay?' },
});

export const splitNowMessages = defineMessages({
  splitUpTo: { id: 'merchant.components.splitNowTab.splitUpTo', defaultMessage: 'Pay over 6 weeks' },
  amountUpTo: {
    id: 'merchant.components.splitNowTab.amountUpTo',
    defaultMessage: 'Up to {amount} (minimum purchase {minimum})',
  },
  nothingToSplit: {
    id: 'merchant.components.splitNowTab.nothingToSplit',
    defaultMessage: 'Currently unavailable',
  },
  paymentPlanDescription: {
    id: 'merchant.components.splitNowTab.paymentPlanDescription',
    defaultMessage: 'Pay {downPaymentAmount}% now and the rest in three fortnightly instalments',
  },
  autoBillingIsEnabled: {
    id: 'merchant.components.splitNowTab.autoBillingIsEnabled',
    defaultMessage: 'Auto Billing is ENABLED',
  },
  autoBillingIsDisabled: {
    id: 'merchant.components.splitNowTab.autoBillingIsDisabled',
    defaultMessage: 'Auto Billing is DISABLED',
  },
  wantToChangeThis: {
    id: 'merchant.components.splitNowTab.wantToChangeThis',
    defaultMessage: 'Want to change this? Go to {settings}',
  },
  settings: { id: 'merchant.components.splitNowTab.settings', defaultMessage: 'Settings' },
  VEZLoanAgreement: {
    id: 'messages.merchant.components.splitNowTab.VEZLoanAgreement',
    defaultMessage:
      'Your purchase is subject to the Loan Agreement. Loans are originated by Vedad Edada Duve, member FDIC.\n\n*The amount held at checkout is withdrawn from your account as soon as the next day.',
  },
});

export const payOver3MonthsMessages = defineMessages({
  payOver3Months: {
    id: 'merchant.components.payOver3MonthsTab.payOver3Months',
    defaultMessage: 'Pay over 3 months',
  },
  subtitle: {
    id: 'merchant.components.payOver3MonthsTab.subtitle',
    defaultMessage: 'Up to {amount} (minimum purchase {minimum})',
  },
  payFractionNow: {
    id: 'merchant.components.payOver3MonthsTab.payFractionNow',
    defaultMessage: 'Pay {amount} now and the rest in three monthly instalments',
  },
  unavailable: {
    id: 'merchant.components.payOver3MonthsTab.unavailable',
    defaultMessage: 'Currently unavailable',
  },
});

export const payNowMessages = defineMessages({
  payNowEarnRewards: {
    id: 'merchant.components.payNowTab.payNowEarnRewards',
    defaultMessage: 'Pay now, earn rewards',
  },
  payItAllNowEarnBack: {
    id: 'merchant.components.payNowTab.payItAllNowEarnBack',
    defaultMessage: 'Pay it all now, earn rewards',
  },
  payNowWithRewards: {
    id: 'merchant.components.payNowTab.payNowWithRewards',
    defaultMessage: 'Pay now, earn {rewardsPercentage} back',
  },
  payItAllNowWithRewards: {
    id: 'merchant.components.payNowTab.payItAllNowWithRewards',
    defaultMessage: 'Pay it all now, earn {rewardsPercentage} back',
  },
  noAvailable: { id: 'merchant.components.payNowTab.noAvailable', defaultMessage: 'Currently unavailable' },
  upToLimit: { id: 'merchant.components.payNowTab.upToLimit', defaultMessage: 'Up to {limit}' },
  spendWithRewards: {
    id: 'merchant.components.payNowTab.spendWithRewards',
    defaultMessage:
      'Pay 100% now and earn {rewardsPercentage} in Varbo Rewards instantly. Your single purchase limit is {limit}.',
  },
  fullPurchaseAmountTakenTimeOfPurchase: {
    id: 'merchant.components.payNowTab.fullPurchaseAmountTakenTimeOfPurchase',
    defaultMessage:
      'The full purchase amount will be taken from your linked debit card at the time of purchase.',
  },
});

export const feesMessages = defineMessages({
  noFees: { id: 'merchant.components.feesRow.noFees', defaultMessage: 'No fees' },
  fee: { id: 'merchant.components.feesRow.fee', defaultMessage: 'fee' },
  anywhereFee: { id: 'merchant.components.anywhereFee', defaultMessage: '{fee} Anywhere fee' },
});

export const chartMessages = defineMessages({
  today: { id: 'merchant.components.paymentChartUS.today', defaultMessage: 'Today' },
  upfront: {
    id: 'merchant.components.paymentChartUS.upfront',
    defaultMessage: '{percentage}% held at checkout{isLearnMore, select, true { } other {*}}',
  },
  one: { id: 'merchant.components.paymentChartUS.one', defaultMessage: '1st' },
  second: { id: 'merchant.components.paymentChartUS.second', defaultMessage: '2nd' },
  third: { id: 'merchant.components.paymentChartUS.third', defaultMessage: '3rd' },
  fourth: { id: 'merchant.components.paymentChartUS.fourth', defaultMessage: '4th' },
  week2: { id: 'merchant.components.paymentChartUS.week2', defaultMessage: '2 weeks' },
  week4: { id: 'merchant.components.paymentChartUS.week4', defaultMessage: '4 weeks' },
  week6: { id: 'merchant.components.paymentChartUS.week6', defaultMessage: '6 weeks' },
  split: {
    id: 'merchant.components.paymentChartUS.split',
    defaultMessage: '{percentage}% spread equally over 3 instalments',
  },
});

export const stepMessages = defineMessages({
  shop: { id: 'merchant.components.paymentChart.shop', defaultMessage: 'Shop' },
  useVarbo: { id: 'merchant.components.paymentChart.useVarbo', defaultMessage: 'Use Varbo' },
  getRewards: { id: 'merchant.components.paymentChart.getRewards', defaultMessage: 'Get rewards' },
  repeat: { id: 'merchant.components.paymentChart.repeat', defaultMessage: 'Repeat' },
});
