import { defineMessages } from '@/i18n/defineMessages';

export const appIconMessages = defineMessages({
  DEFAULT: { id: 'changeAppIcon.default', defaultMessage: 'Standard Varbo Icon' },
  PRIDE: { id: 'changeAppIcon.AppIconPride', defaultMessage: 'Pride Varbo Icon' },
});
