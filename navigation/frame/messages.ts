import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'screenFailure.title', defaultMessage: 'Something went wrong' },
  description: { id: 'screenFailure.description', defaultMessage: "We couldn't show you this page." },
  goBack: { id: 'screenFailure.goBack', defaultMessage: 'Go back' },
});
