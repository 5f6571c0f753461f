import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  actionsToComplete: {
    id: 'creditLimit.actionsToComplete',
    defaultMessage: 'Actions to boost your credit limit',
  },
  completed: { id: 'creditLimit.completed', defaultMessage: 'Completed' },
});
