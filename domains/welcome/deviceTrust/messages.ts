import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.deviceTrust.title', defaultMessage: 'For a little extra security' },
  subtitle: {
    id: 'onboarding.deviceTrust.subtitle',
    defaultMessage: 'Enter the One Time Password sent to +{contactNumber}',
  },
  resendCode: { id: 'onboarding.deviceTrust.resendCode', defaultMessage: 'Resend code' },
  next: { id: 'onboarding.deviceTrust.next', defaultMessage: 'Verify and Proceed' },
  needSupport: {
    id: 'onboarding.deviceTrust.needSupport',
    defaultMessage: 'Need support? Email us at {helpEmail}.',
  },
});
