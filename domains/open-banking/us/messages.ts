import { defineMessages } from '@/i18n/defineMessages';

export const startMessages = defineMessages({
  title: { id: 'plaidStart.title', defaultMessage: 'Link to your bank account' },
  body: {
    id: 'plaidStart.body',
    defaultMessage:
      "If you link your bank account with our trusted banking partner, Plaid, we will automatically look at your transactions to get to know you better. It’s quick, easy and doesn't affect your credit score. You can also opt out at any time.\n\nLinking to your bank may increase your available to split amount.",
  },
  authorizeAccount: {
    id: 'plaidStart.authorizeAccount',
    defaultMessage: "By proceeding, you'll authorize us to have access to your account.",
  },
  linkToYourBank: { id: 'plaidStart.linkToYourBank', defaultMessage: 'Link To Your Bank' },
  disclaimerTitle: { id: 'plaidStart.disclaimerTitle', defaultMessage: 'Access to your bank account' },
  disclaimerBody: {
    id: 'plaidStart.disclaimerBody',
    defaultMessage:
      'You authorize us to access your bank account now and in the future, to continuously re-assess your affordability and to use information returned by your bank for future features including ACH transfers from that bank account to repay your Varbo transactions.',
  },
});

export const successMessages = defineMessages({
  title: { id: 'plaidSuccess.title', defaultMessage: 'You’re linked!' },
  body: {
    id: 'plaidSuccess.body',
    defaultMessage:
      'Thanks for linking your bank account. We’re now running some checks and will let you know soon if your limit changes. You can keep shopping in the meantime.',
  },
  continueShopping: { id: 'plaidSuccess.continueShopping', defaultMessage: 'Continue Shopping' },
});
