import { defineMessages } from '@/i18n/defineMessages';

export const statusBannerMessages = defineMessages({
  lastUpdated: { id: 'components.StatusBanner.lastUpdated', defaultMessage: 'Last updated {time}' },
  dismiss: { id: 'components.StatusBanner.dismiss', defaultMessage: 'Dismiss' },
});
