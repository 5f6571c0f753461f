import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.allDone.title', defaultMessage: 'All done!' },
  description: {
    id: 'onboarding.allDone.description',
    defaultMessage: 'That’s it, you’re ready to start using Varbo!',
  },
  startShopping: { id: 'onboarding.allDone.startShopping', defaultMessage: 'Start Shopping' },
});
