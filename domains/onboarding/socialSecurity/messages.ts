import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  whatsYourSocialSecurity: {
    id: 'onboarding.socialSecurity.whatsYourSocialSecurity',
    defaultMessage: "Last step, what's your social security number?",
  },
  dontWorry: {
    id: 'onboarding.socialSecurity.dontWorry',
    defaultMessage:
      "Don't worry, applying to Varbo does not impact your credit score, we only perform a soft credit check.",
  },
  socialSecurityNumber: {
    id: 'onboarding.socialSecurity.socialSecurityNumber',
    defaultMessage: 'Social security number',
  },
  ssnValidationError: {
    id: 'onboarding.socialSecurity.ssnValidationError',
    defaultMessage: 'Please enter a valid social security number',
  },
  readyToSubmit: { id: 'onboarding.socialSecurity.readyToSubmit', defaultMessage: 'Finish Setup' },
});
