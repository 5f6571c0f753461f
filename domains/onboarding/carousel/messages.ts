import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  next: { id: 'components.carousel.next', defaultMessage: 'Next' },
});
