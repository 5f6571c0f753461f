import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'onboarding.outstandingTasks.title', defaultMessage: 'Almost there!' },
  description: {
    id: 'onboarding.outstandingTasks.description',
    defaultMessage: 'You’re almost there, finish the last steps to start using Varbo.',
  },
  skipForNow: { id: 'onboarding.outstandingTasks.skipForNow', defaultMessage: 'Skip For Now' },
  emailRequired: { id: 'onboarding.outstandingTasks.emailRequired', defaultMessage: 'Verify your Email' },
  emailCompleted: { id: 'onboarding.outstandingTasks.emailCompleted', defaultMessage: 'Email verified' },
  debitCardRequired: {
    id: 'onboarding.outstandingTasks.debitCardRequired',
    defaultMessage: 'Add your debit card',
  },
  debitCardCompleted: {
    id: 'onboarding.outstandingTasks.debitCardCompleted',
    defaultMessage: 'Debit card added',
  },
  idvRequired: { id: 'onboarding.outstandingTasks.idvRequired', defaultMessage: 'Verify your ID' },
  idvCompleted: { id: 'onboarding.outstandingTasks.idvCompleted', defaultMessage: 'ID submitted' },
});
