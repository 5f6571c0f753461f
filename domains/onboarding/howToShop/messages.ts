import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.howToVarbo.title', defaultMessage: 'How to Varbo' },
  inStore: { id: 'onboarding.howToVarbo.inStore', defaultMessage: 'In store' },
  inStoreDescription: {
    id: 'onboarding.howToVarbo.inStoreDescription',
    defaultMessage: 'Add Varbo to your digital wallet to Tap & Pay.',
  },
  online: { id: 'onboarding.howToVarbo.online', defaultMessage: 'Online' },
  onlineDescription: {
    id: 'onboarding.howToVarbo.onlineDescription',
    defaultMessage: 'Enable Varbo and enter the card details at checkout.',
  },
  button: { id: 'onboarding.howToVarbo.logIn', defaultMessage: 'Continue' },
});
