import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  tooManyAttempts: {
    id: 'onboarding.passcodeEnter.tooManyAttempts',
    defaultMessage: 'Too many wrong passcodes. Please log in again.',
  },
});
