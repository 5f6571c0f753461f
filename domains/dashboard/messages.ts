import { defineMessages } from 'react-intl';

export const statusBannerMessages = defineMessages<'lastUpdated' | 'dismiss'>({
  lastUpdated: { id: 'components.StatusBanner.lastUpdated', defaultMessage: 'Last updated {time}' },
  dismiss: { id: 'components.StatusBanner.dismiss', defaultMessage: 'Dismiss' },
});
