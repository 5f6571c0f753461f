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

export const patriotActMessages = defineMessages({
  title: { id: 'onboarding.patriotActModal.title', defaultMessage: 'US Patriot Act' },
  body: {
    id: 'onboarding.patriotActModal.body',
    defaultMessage:
      "To help the government fight the funding of terrorism and money laundering activities, Federal law requires all financial institutions to obtain, verify, and record information that identifies each person who opens an account. What this means for you: When you open an account, we will ask for your name, address, date of birth, and other information that will allow us to identify you. We may also ask to see your driver's license or other identifying documents.",
  },
});
