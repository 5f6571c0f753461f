import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  verificationEmailSent: {
    id: 'customer.verificationEmailSent',
    defaultMessage: 'A new link has been sent to your email address.',
  },
  verificationEmailGenericError: {
    id: 'customer.verificationEmailGenericError',
    defaultMessage: 'Oops, something went wrong. Please try again later.',
  },
  verificationEmailVerifiedError: {
    id: 'customer.verificationEmailVerifiedError',
    defaultMessage: 'You have already verified your email! Taking you back.',
  },
  verificationSucceeded: {
    id: 'customer.verificationSucceeded',
    defaultMessage: 'Thanks! Your email has been verified.',
  },
  accountClosed: { id: 'deactivateAccount.success', defaultMessage: 'Your account has been deactivated' },
  successAdd: { id: 'components.debitCard.success', defaultMessage: 'New card added!' },
});
