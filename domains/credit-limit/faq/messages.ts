import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  title: { id: 'creditLimit.faq.title', defaultMessage: 'Your credit limit explained' },
  CREDIT_LIMIT_HOW_WE_CALCULATE: {
    id: 'creditLimit.faq.CREDIT_LIMIT_HOW_WE_CALCULATE',
    defaultMessage: 'How we calculate your credit limit',
  },
  CREDIT_LIMIT_WHAT_CAUSES_CHANGES: {
    id: 'creditLimit.faq.CREDIT_LIMIT_WHAT_CAUSES_CHANGES',
    defaultMessage: 'What causes your limit to go up or down',
  },
  CREDIT_LIMIT_MAXIMUM_LIMIT: {
    id: 'creditLimit.faq.CREDIT_LIMIT_MAXIMUM_LIMIT',
    defaultMessage: 'Changing your maximum credit limit',
  },
  CREDIT_LIMIT_ACTIONS_TO_BOOST: {
    id: 'creditLimit.faq.CREDIT_LIMIT_ACTIONS_TO_BOOST',
    defaultMessage: 'What can affect my credit limit?',
  },
});
