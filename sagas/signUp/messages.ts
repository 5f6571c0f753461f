import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  forgotPasswordSuccess: {
    id: 'registation.forgotPasswordSuccess',
    defaultMessage: "We've just sent you an email to reset your password.",
  },
  somethingWentWrong: {
    id: 'onboarding.socialSecurity.somethingWentWrong',
    defaultMessage: 'Something went wrong.',
  },
});
