import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  'title' | 'description' | 'resendEmail' | 'openEmailApp' | 'wrongEmailAddress'
>({
  title: { id: 'onboarding.sendEmailVerification.title', defaultMessage: 'We’ve emailed you!' },
  description: {
    id: 'onboarding.sendEmailVerification.description',
    defaultMessage: 'Find the link we’ve sent to {emailId} to verify your email.',
  },
  resendEmail: { id: 'onboarding.sendEmailVerification.resendEmail', defaultMessage: 'Resend email' },
  openEmailApp: { id: 'onboarding.sendEmailVerification.openEmailApp', defaultMessage: 'Open Email App' },
  wrongEmailAddress: {
    id: 'onboarding.sendEmailVerification.wrongEmailAddress',
    defaultMessage: 'Wrong email address?',
  },
});
