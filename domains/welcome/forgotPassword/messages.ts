import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'forgotPassword.title', defaultMessage: 'Forgot your password?' },
  subHeader: { id: 'forgotPassword.subHeader', defaultMessage: "Not to worry, let's get you a new one" },
  emailPlaceholder: { id: 'forgotPassword.emailPlaceholder', defaultMessage: 'Email' },
  sendLink: { id: 'forgotPassword.sendLink', defaultMessage: 'Send Link' },
  emailIsEmpty: { id: 'forgotPassword.emailIsEmpty', defaultMessage: "Oops, this can't be left empty!" },
  emailNotValid: { id: 'forgotPassword.emailNotValid', defaultMessage: "Oops, this isn't a valid email!" },
});
