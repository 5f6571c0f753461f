import { defineMessages } from '@/i18n/defineMessages';

export const planMessages = defineMessages({
  varboSummit: { id: 'settings.subscription.varboSummit', defaultMessage: 'Varbo Summit' },
  welcome: {
    id: 'settings.subscription.welcome',
    defaultMessage:
      'Welcome to the world of responsible free credit. We’d love for you to try Varbo for 1 month for free!',
  },
  paymentAmount: { id: 'settings.subscription.paymentAmount', defaultMessage: '{paymentAmount}/ month' },
  free: { id: 'settings.subscription.free', defaultMessage: '30 days free' },
});

export const featureMessages = defineMessages({
  planIncludes: {
    id: 'settings.subscription.varboSummitFeatures.planIncludes',
    defaultMessage: 'Plan includes',
  },
  noExtraFees: {
    id: 'settings.subscription.varboSummitFeatures.noExtraFees',
    defaultMessage: 'No extra fees, just {subscirptionFee} a month',
  },
  earnRewards: {
    id: 'settings.subscription.varboSummitFeatures.earnRewards',
    defaultMessage: 'Earn upto {percentageAmount}% in Varbo rewards for Pay now purchases',
  },
  growLimit: {
    id: 'settings.subscription.varboSummitFeatures.growLimit',
    defaultMessage: 'Grow your limit with good repayment behavior',
  },
  shopInstoreAndOnline: {
    id: 'settings.subscription.varboSummitFeatures.shopInstoreAndOnline',
    defaultMessage: 'Shop in-store and online anywhere Mastercard is accepted',
  },
  creditAgreement: {
    id: 'settings.subscription.varboSummitFeatures.creditAgreement',
    defaultMessage: 'One credit agreement covers all transactions',
  },
  vouchers: {
    id: 'settings.subscription.varboSummitFeatures.vouchers',
    defaultMessage: 'Save money at your favorite stores with Varbo voucher codes',
  },
  snoozePayments: {
    id: 'settings.subscription.varboSummitFeatures.snoozePayments',
    defaultMessage: 'Snooze payments when you need to',
  },
});

export const billingMessages = defineMessages({
  subscriptionDetails: {
    id: 'settings.subscription.subscriptionDetails',
    defaultMessage: 'Subscription Details',
  },
  subscriptionPrice: {
    id: 'settings.subscription.subscriptionPrice',
    defaultMessage: 'Subscription {price}',
  },
  billedMonthly: { id: 'settings.subscription.billedMonthly', defaultMessage: 'Billed monthly' },
  nextPayment: { id: 'settings.subscription.nextPayment', defaultMessage: 'Next payment date' },
  lastPayment: { id: 'settings.subscription.lastPayment', defaultMessage: 'Last payment date' },
});

export const paymentMessages = defineMessages({
  paymentDetails: {
    id: 'settings.subscription.paymentDetails.paymentDetails',
    defaultMessage: 'Payment Details',
  },
  paymentMethod: {
    id: 'settings.subscription.paymentDetails.paymentMethod',
    defaultMessage: 'Payment Method',
  },
  cardNumber: {
    id: 'settings.subscription.paymentDetails.cardNumber',
    defaultMessage: '{cardType, select, visa {Visa} mastercard {Mastercard} other {}} ****{last4Numbers}',
  },
  afterTrial: {
    id: 'settings.subscription.paymentDetails.afterTrial',
    defaultMessage:
      'After your 30 day trial, we’ll automatically renew your Varbo Summit+ subscription and charge your card {price}/month. See Terms & Conditions for details.',
  },
});
