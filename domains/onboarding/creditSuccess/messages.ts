import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'title'
  | 'spendDetails'
  | 'availableToSpend'
  | 'description'
  | 'eligibleUpfrontPercent'
  | 'nextUp'
  | 'button'
  | 'creditDialTitle'
  | 'startingLimit'
  | 'maxLimit'
  | 'creditDialBody'
  | 'byAmount'
>({
  title: { id: 'onboarding.creditSuccess.title', defaultMessage: 'You’ve been accepted!' },
  spendDetails: {
    id: 'onboarding.creditSuccess.spendDetails',
    defaultMessage: 'To begin, you can split up to',
  },
  availableToSpend: {
    id: 'onboarding.creditSuccess.availableToSpend',
    defaultMessage: '{availableToSpend}',
  },
  description: {
    id: 'onboarding.creditSuccess.description',
    defaultMessage: 'Your credit limit may increase over time with good repayment behaviour.',
  },
  eligibleUpfrontPercent: {
    id: 'onboarding.creditSuccess.eligibleUpfrontPercent',
    defaultMessage:
      '*You must pay {upfrontPercent}% of your purchase price upfront on purchases split over time.',
  },
  nextUp: {
    id: 'onboarding.creditSuccess.nextUp',
    defaultMessage: 'Next up, you’ll need to sign a credit agreement.',
  },
  button: { id: 'onboarding.creditSuccess.button', defaultMessage: 'Continue' },
  creditDialTitle: { id: 'onboarding.creditSuccess.creditDialTitle', defaultMessage: 'Your credit limit' },
  startingLimit: {
    id: 'onboarding.creditSuccess.startingLimit',
    defaultMessage: 'Starting: {startingLimit}',
  },
  maxLimit: { id: 'onboarding.creditSuccess.maxLimit', defaultMessage: 'Max: {maxLimit}' },
  creditDialBody: {
    id: 'onboarding.creditSuccess.creditDialBody',
    defaultMessage:
      'Varbo customers who repay on time usually reach their maximum credit limit within 90 days.',
  },
  byAmount: { id: 'animatedDial.byAmount', defaultMessage: 'by {amount}' },
});
