import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  updateTitle: { id: 'forceUpdate.title', defaultMessage: 'We’ve made improvements!' },
  updateDescription: { id: 'forceUpdate.description', defaultMessage: 'Update the app to carry on Varboing' },
  updateButton: { id: 'forceUpdate.button', defaultMessage: 'Update' },
  outageTitle: { id: 'outage.title', defaultMessage: "We're just fixing something" },
  outageMessage: {
    id: 'outage.defaultMessage',
    defaultMessage: 'You can get back to Varboing once the maintenance is over.',
  },
});
