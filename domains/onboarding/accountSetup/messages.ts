import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: {
    id: 'onboarding.accountSetup.title',
    defaultMessage: 'You’re unique! Let’s check we’re a match?',
  },
  description: {
    id: 'onboarding.accountSetup.description',
    defaultMessage: 'Hold on while we craft your unique Varbo experience!',
  },
  choosingProduct: {
    id: 'onboarding.accountSetup.choosingProduct',
    defaultMessage: 'Checking for your perfect product...',
  },
  oneMoment: { id: 'onboarding.accountSetup.oneMoment', defaultMessage: 'One moment' },
  notFinished: {
    id: 'onboarding.accountSetup.notFinished',
    defaultMessage: 'We couldn’t finish setting up your account',
  },
  goesOnFromHere: {
    id: 'onboarding.accountSetup.goesOnFromHere',
    defaultMessage: 'Nothing you told us is lost. Log in to carry on where you left off.',
  },
  logIn: { id: 'login.signIn', defaultMessage: 'Log in' },
});
