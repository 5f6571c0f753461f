import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<'title' | 'inputPlaceholder' | 'inputError' | 'next'>({
  title: { id: 'onboarding.mobileNumber.title', defaultMessage: 'Where can we text you?' },
  inputPlaceholder: {
    id: 'onboarding.mobileNumber.inputPlaceholder',
    defaultMessage: 'Mobile number (+{countryCallingCode})',
  },
  inputError: {
    id: 'onboarding.mobileNumber.inputError',
    defaultMessage: 'Please check that you have entered your phone number correctly.',
  },
  next: { id: 'onboarding.mobileNumber.next', defaultMessage: 'Next' },
});

export const codeMessages = defineMessages<'title' | 'description' | 'resend' | 'next' | 'invalidCode'>({
  title: { id: 'onboarding.otp.title', defaultMessage: 'We’ve sent you a code!' },
  description: {
    id: 'onboarding.otp.description',
    defaultMessage: 'Code sent to +{countryCallingCode} {mobileNumber}',
  },
  resend: { id: 'onboarding.otp.resend', defaultMessage: 'Resend code' },
  next: { id: 'onboarding.otp.next', defaultMessage: 'Next' },
  invalidCode: { id: 'onboarding.otp.invalidCode', defaultMessage: 'Incorrect OTP code' },
});
