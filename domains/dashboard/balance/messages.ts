import { defineMessages } from '@/i18n/defineMessages';

export const balanceMessages = defineMessages({
  availableCredit: {
    id: 'dashboard.varbo.express.availableCredit',
    defaultMessage: 'Available credit limit',
  },
  rewardsBalance: { id: 'dashboard.varbo.express.rewardsBalance', defaultMessage: 'Rewards balance' },
  defaultSetting: {
    id: 'dashboard.varbo.express.defaultSetting',
    defaultMessage: 'Default purchase setting',
  },
  payin1: { id: 'dashboard.varbo.express.payin1', defaultMessage: 'Pay now' },
  payin4: { id: 'dashboard.varbo.express.payin4', defaultMessage: 'Pay over 6 weeks' },
  creditLimitTooltip: {
    id: 'dashboard.varbo.express.creditLimitTooltip',
    defaultMessage: 'Tap here to see how you could increase your credit limit.',
  },
});

export const indicatorMessages = defineMessages({
  enableCard: {
    id: 'dashboard.enabledCardIndicator.enableCard',
    defaultMessage: 'Enable card to shop online',
  },
  cardEnabled: {
    id: 'dashboard.enabledCardIndicator.cardEnabled',
    defaultMessage: 'Card is enabled to {method} at {store} {channel}',
  },
  payin1: { id: 'dashboard.enabledCardIndicator.payin1', defaultMessage: 'Pay now' },
  payin4: { id: 'dashboard.enabledCardIndicator.payin4', defaultMessage: 'Pay over 6 weeks' },
  anywhere: { id: 'dashboard.enabledCardIndicator.anywhere', defaultMessage: 'Anywhere' },
  online: { id: 'dashboard.enabledCardIndicator.online', defaultMessage: 'online' },
  instore: { id: 'dashboard.enabledCardIndicator.instore', defaultMessage: 'in-store' },
});
