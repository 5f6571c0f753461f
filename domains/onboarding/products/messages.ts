import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'title-varbo-sprout'
  | 'title-varbo-keystone'
  | 'title-varbo-summit'
  | 'subtitle-varbo-sprout'
  | 'subtitle-varbo-keystone'
  | 'subtitle-varbo-summit'
  | 'APRPercent'
  | 'feature-title-varbo-sprout'
  | 'feature-title-varbo-keystone'
  | 'feature-title-varbo-summit'
  | 'creditLimit50_1000'
  | 'creditLimit1000'
  | 'noInterest'
  | 'buildCredit'
  | 'payOver6Weeks50'
  | 'payOver6Weeks25'
  | 'payOver3Months'
  | 'anywhereMastercard'
  | 'snooze'
  | 'upCreditLimit'
  | 'getRewards'
  | 'creditCoaching'
  | 'creditScoreInApp'
  | 'section75'
  | 'customerSupport'
  | 'seeMore'
  | 'seeLess'
  | 'comingSoon'
  | 'APRTitle'
  | 'APRDescription'
  | 'continue'
>({
  'title-varbo-sprout': {
    id: 'onboarding.productAssignment.title-varbo-sprout',
    defaultMessage: 'You’re eligible for Varbo Sprout!',
  },
  'title-varbo-keystone': {
    id: 'onboarding.productAssignment.title-varbo-keystone',
    defaultMessage: 'Welcome to Varbo Keystone!',
  },
  'title-varbo-summit': {
    id: 'onboarding.productAssignment.title-varbo-summit',
    defaultMessage: 'Welcome to Varbo Keystone!',
  },
  'subtitle-varbo-sprout': {
    id: 'onboarding.productAssignment.subtitle-varbo-sprout',
    defaultMessage:
      'We can’t offer you Varbo Keystone right now, but you qualify for Varbo Sprout. {APRPercent}',
  },
  'subtitle-varbo-keystone': {
    id: 'onboarding.productAssignment.subtitle-varbo-keystone',
    defaultMessage: 'Great news. You qualify for Varbo Keystone which has a lower APR of 22.6%.',
  },
  'subtitle-varbo-summit': {
    id: 'onboarding.productAssignment.subtitle-varbo-summit',
    defaultMessage: 'Great news. You qualify for Varbo Keystone which has a lower APR of 22.6%.',
  },
  APRPercent: { id: 'onboarding.productAssignment.APRPercent', defaultMessage: '{APR}% APR' },
  'feature-title-varbo-sprout': {
    id: 'onboarding.productAssignment.feature-title-varbo-sprout',
    defaultMessage: 'The responsible way to pay and build your credit score',
  },
  'feature-title-varbo-keystone': {
    id: 'onboarding.productAssignment.feature-title-varbo-keystone',
    defaultMessage: 'The original and most flexible way to pay.',
  },
  'feature-title-varbo-summit': {
    id: 'onboarding.productAssignment.feature-title-varbo-summit',
    defaultMessage: 'The original and most flexible way to pay.',
  },
  creditLimit50_1000: {
    id: 'onboarding.productAssignment.creditLimit50_1000',
    defaultMessage: 'Credit limit from {currencySymbol}50-{currencySymbol}1000',
  },
  creditLimit1000: {
    id: 'onboarding.productAssignment.creditLimit1000',
    defaultMessage: 'Credit limit up to {currencySymbol}1000',
  },
  noInterest: { id: 'onboarding.productAssignment.noInterest', defaultMessage: 'No interest or late fees' },
  buildCredit: { id: 'onboarding.productAssignment.buildCredit', defaultMessage: 'Build your credit score' },
  payOver6Weeks50: {
    id: 'onboarding.productAssignment.payOver6Weeks50',
    defaultMessage: 'Pay over 6 weeks with 50% upfront',
  },
  payOver6Weeks25: {
    id: 'onboarding.productAssignment.payOver6Weeks25',
    defaultMessage: 'Pay over 6 weeks with 25% upfront',
  },
  payOver3Months: { id: 'onboarding.productAssignment.payOver3Months', defaultMessage: 'Pay over 3 months' },
  anywhereMastercard: {
    id: 'onboarding.productAssignment.anywhereMastercard',
    defaultMessage: 'Use anywhere Mastercard is accepted',
  },
  snooze: { id: 'onboarding.productAssignment.snooze', defaultMessage: 'Snooze payments when you need to' },
  upCreditLimit: {
    id: 'onboarding.productAssignment.upCreditLimit',
    defaultMessage: 'Up your credit limit in a few simple steps',
  },
  getRewards: {
    id: 'onboarding.productAssignment.getRewards',
    defaultMessage: 'Pay in full to get up to 5% back in Rewards',
  },
  creditCoaching: { id: 'onboarding.productAssignment.creditCoaching', defaultMessage: 'Credit coaching' },
  creditScoreInApp: {
    id: 'onboarding.productAssignment.creditScoreInApp',
    defaultMessage: 'Credit score in-app',
  },
  section75: {
    id: 'onboarding.productAssignment.section-75-varbo-sprout',
    defaultMessage: 'Section 75 purchase protection',
  },
  customerSupport: {
    id: 'onboarding.productAssignment.customer-support-varbo-sprout',
    defaultMessage: 'Dedicated Customer Support',
  },
  seeMore: { id: 'onboarding.productAssignment.seeMore', defaultMessage: 'See more' },
  seeLess: { id: 'onboarding.productAssignment.seeLess', defaultMessage: 'See less' },
  comingSoon: { id: 'onboarding.productAssignment.comingSoon', defaultMessage: 'coming soon' },
  APRTitle: {
    id: 'onboarding.productAssignment.APRTitle',
    defaultMessage: 'The APR is {value}%. {description}',
  },
  APRDescription: {
    id: 'onboarding.productAssignment.APRDescription',
    defaultMessage:
      'The APR is calculated on the assumption that you immediately make credit Transactions totalling {transactionTotal}, with Transaction Fees of {transactionFee} applied, and then repay in 4 repayment instalments over the period of 42 days.',
  },
  continue: { id: 'onboarding.productAssignment.continue', defaultMessage: 'Continue' },
});
