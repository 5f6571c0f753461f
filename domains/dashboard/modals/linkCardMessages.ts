import { defineMessages } from '@/i18n/defineMessages';

export const linkCardMessages = defineMessages({
  drawerTitle: {
    id: 'dashboard.linkCardDrawer.drawerTitle',
    defaultMessage: 'Please link a new debit card',
  },
  drawerText: {
    id: 'dashboard.linkCardDrawer.drawerText',
    defaultMessage:
      'We noticed the payment card you previously linked to your Varbo account is no longer in use. Please link a new physical debit card to your account to start spending and making payments again!',
  },
  linkCardButtonText: {
    id: 'dashboard.linkCardDrawer.linkCardButtonText',
    defaultMessage: 'Link a card now',
  },
  remindMeLaterButtonText: {
    id: 'dashboard.linkCardDrawer.remindMeLaterButtonText',
    defaultMessage: 'Remind me later',
  },
});
