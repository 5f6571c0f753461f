import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  failure: { id: 'storefront.loadFailure.title', defaultMessage: "We couldn't load the shops." },
});
