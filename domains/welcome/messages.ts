import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  twoWaysToPay: {
    id: 'onboarding.welcomeToVarbo.twoWaysToPay',
    defaultMessage: 'Two ways to pay with Varbo.',
  },
  payIn4: { id: 'onboarding.welcomeToVarbo.payIn4', defaultMessage: 'Pay over 6 weeks' },
  payIn1: { id: 'onboarding.welcomeToVarbo.payIn1', defaultMessage: 'Pay now' },
  percentBack: {
    id: 'onboarding.welcomeToVarbo.percentBack',
    defaultMessage: '{rewardsPercentage} back',
  },
  signIn: { id: 'onboarding.welcomeToVarbo.signIn', defaultMessage: 'Sign In' },
  getStarted: { id: 'onboarding.welcomeToVarbo.getStarted', defaultMessage: 'Get Started' },
});
