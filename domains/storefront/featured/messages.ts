import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  letsGo: { id: 'customTiles.creditBuilder.letsGo', defaultMessage: "Let's go" },
});
