import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.getStarted.title', defaultMessage: 'Let’s set up your account' },
  subtitle: {
    id: 'onboarding.getStarted.subtitle',
    defaultMessage: 'We’ll ask a few quick questions then you’re ready to go!',
  },
  accountCreated: { id: 'onboarding.getStarted.accountCreated', defaultMessage: 'Account created' },
  personalInfoTitle: {
    id: 'onboarding.getStarted.personalInfoTitle',
    defaultMessage: 'Your personal information',
  },
  personalInfoDesc: {
    id: 'onboarding.getStarted.personalInfoDesc',
    defaultMessage: 'Like your name and address',
  },
  creditLimitTitle: {
    id: 'onboarding.getStarted.creditLimitTitle',
    defaultMessage: 'Discover your credit limit',
  },
  creditLimitDesc: {
    id: 'onboarding.getStarted.creditLimitDesc',
    defaultMessage: 'How much you can split over time',
  },
  paymentMethodTitle: { id: 'onboarding.getStarted.paymentMethodTitle', defaultMessage: 'Add a debit card' },
  paymentMethodDesc: {
    id: 'onboarding.getStarted.paymentMethodDesc',
    defaultMessage: 'To pay for your Varbo purchases',
  },
  button: { id: 'onboarding.getStarted.button', defaultMessage: 'Continue' },
  verifyEmail: { id: 'onboarding.whatsLeft.verifyEmail', defaultMessage: 'Verify your email' },
  verifyEmailDesc: {
    id: 'onboarding.whatsLeft.verifyEmailDesc',
    defaultMessage: 'So we know where to contact you',
  },
  verifyIdentityTile: {
    id: 'onboarding.whatsLeft.verifyIdentityTile',
    defaultMessage: 'Confirm your identity',
  },
  verifyIdentityDesc: {
    id: 'onboarding.whatsLeft.verifyIdentityDesc',
    defaultMessage: "You'll need a legal ID like your passport",
  },
});
