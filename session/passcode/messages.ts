import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  tooManyAttempts: {
    id: 'onboarding.passcodeEnter.tooManyAttempts',
    defaultMessage: 'Too many wrong passcodes. Please log in again.',
  },
  notChecked: {
    id: 'onboarding.passcodeEnter.notChecked',
    defaultMessage: 'Your passcode can’t be checked. Please log in again.',
  },
});
