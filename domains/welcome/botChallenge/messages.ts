import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  error: {
    id: 'registration.arkose.errorMessage',
    defaultMessage: "There's been an issue. Please restart the app and try again in a few minutes.",
  },
});
