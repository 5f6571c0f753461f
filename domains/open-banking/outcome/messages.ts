import { defineMessages } from '@/i18n/defineMessages';

export const increasedMessages = defineMessages({
  title: {
    id: 'onboarding.openBankingCreditIncreased.title',
    defaultMessage: "Good news! We've increased your limit",
  },
  description: {
    id: 'onboarding.openBankingCreditIncreased.description',
    defaultMessage: 'Stay up to date with payments and your credit limit may increase further.',
  },
  descriptionNewLine: {
    id: 'onboarding.openBankingCreditIncreased.descriptionNewLine',
    defaultMessage: 'If you miss any payments, your limit may be reduced.',
  },
  amountAvailableToSplit: {
    id: 'onboarding.openBankingCreditIncreased.amountAvailableToSplit',
    defaultMessage: 'Amount available to split',
  },
  spendNow: { id: 'onboarding.openBankingCreditIncreased.spendNow', defaultMessage: "Let's go" },
});

export const notIncreasedMessages = defineMessages({
  title: {
    id: 'onboarding.openBankingCreditNotIncreased.title',
    defaultMessage: 'We can’t increase your limit just yet',
  },
  description: {
    id: 'onboarding.openBankingCreditNotIncreased.description',
    defaultMessage:
      'Thanks for connecting your bank account. Unfortunately, we can’t increase your credit limit right now.',
  },
  descriptionNewLine: {
    id: 'onboarding.openBankingCreditNotIncreased.descriptionNewLine',
    defaultMessage: 'If you stay up to date with payments, your limit may increase in the future.',
  },
  descriptionNewLineShouldTryAgain: {
    id: 'onboarding.openBankingCreditNotIncreased.descriptionNewLineShouldTryAgain',
    defaultMessage:
      'If you stay up to date with payments, your limit may increase in the future or you can try connecting a different account.',
  },
  spendNow: { id: 'onboarding.openBankingCreditNotIncreased.spendNow', defaultMessage: 'Continue' },
});
