import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  continueButton: { id: 'merchant.components.bottomSection.continueButton', defaultMessage: 'Continue' },
  autoBillingEnabled: {
    id: 'merchant.components.bottomSection.autoBillingEnabled',
    defaultMessage: 'Auto Billing enabled',
  },
  enableAutoBilling: {
    id: 'merchant.components.bottomSection.enableAutoBilling',
    defaultMessage: 'Enable Auto Billing',
  },
  forThisPurchase: {
    id: 'merchant.components.bottomSection.forThisPurchase',
    defaultMessage: 'for this purchase',
  },
});
