import { defineMessages } from '@/i18n/defineMessages';

export const connectedMessages = defineMessages({
  titleLoading: {
    id: 'onboarding.openBankingConnected.titleLoading',
    defaultMessage: 'We’re just connecting…',
  },
  titleSuccess: {
    id: 'onboarding.openBankingConnected.titleSuccess',
    defaultMessage: 'Connection complete',
  },
  descriptionLoading: {
    id: 'onboarding.openBankingConnected.descriptionLoading',
    defaultMessage: 'Hold fire, we’re doing some final checks.',
  },
  descriptionSuccess: {
    id: 'onboarding.openBankingConnected.descriptionSuccess',
    defaultMessage:
      'Your new credit limit is just a few moments away. We’ll send you an email when it’s ready. If you’ve already connected your bank account, you won’t be notified again.',
  },
  continue: { id: 'onboarding.openBankingConnected.continue', defaultMessage: 'Continue shopping' },
});

export const errorMessages = defineMessages({
  title: { id: 'onboarding.openBankingError.title', defaultMessage: 'Oops, access denied' },
  description: {
    id: 'onboarding.openBankingError.description',
    defaultMessage: 'Your bank declined the connection.',
  },
  descriptionNewLine: {
    id: 'onboarding.openBankingError.descriptionNewLine',
    defaultMessage: 'You can get in touch with your bank to find out why or try again later.',
  },
  tryAgain: { id: 'onboarding.openBankingError.learnMore', defaultMessage: 'Try again' },
  continueShopping: { id: 'onboarding.openBankingError.spendNow', defaultMessage: 'Continue shopping' },
});
