import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  description: {
    id: 'boost.description',
    defaultMessage:
      'Boost lets you spend more than your limit with Varbo. Everything you spend over your limit counts as a “Boosted” transaction, and you pay for it at checkout. Boost is on by default. You can turn it off here.',
  },
  enabled: { id: 'boost.enabled', defaultMessage: 'Enabled' },
});
