import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'accountOpened'
  | 'accountHolder'
  | 'creditLimit'
  | 'onDate'
  | 'interestPaid'
  | 'rewardsEarned'
  | 'varboFees'
  | 'seePurchases'
  | 'nextStatement'
>({
  accountOpened: { id: 'annualStatements.accountOpened', defaultMessage: 'Account opened' },
  accountHolder: { id: 'annualStatements.accountHolder', defaultMessage: 'Account holder' },
  creditLimit: { id: 'annualStatements.creditLimit', defaultMessage: 'Credit limit' },
  onDate: { id: 'annualStatements.onDate', defaultMessage: 'On {date}' },
  interestPaid: { id: 'annualStatements.interestPaid', defaultMessage: 'Interest paid' },
  rewardsEarned: { id: 'annualStatements.rewardsEarned', defaultMessage: 'Rewards earned' },
  varboFees: { id: 'annualStatements.varboFees', defaultMessage: 'Varbo fees' },
  seePurchases: { id: 'annualStatements.seePurchases', defaultMessage: 'See your purchases' },
  nextStatement: {
    id: 'annualStatements.nextStatement',
    defaultMessage: 'Your next annual statement arrives on 31st August.',
  },
});

export const helpMessages = defineMessages({
  needHelp: { id: 'annualStatements.help.needHelp', defaultMessage: 'Need help?' },
  noFees: { id: 'annualStatements.help.noFees', defaultMessage: 'Where can I use Varbo with no fees?' },
  enableCard: { id: 'annualStatements.help.enableCard', defaultMessage: 'How do I enable my Varbo card?' },
  varboCost: {
    id: 'annualStatements.help.varboCost',
    defaultMessage: 'How much does using Varbo cost me?',
  },
});

export const purchasesMessages = defineMessages<'yourPurchases' | 'noPurchasesForPeriod'>({
  yourPurchases: {
    id: 'annualStatements.transactionsBottomSheet.yourPurchases',
    defaultMessage: 'Your purchases for {period}',
  },
  noPurchasesForPeriod: {
    id: 'annualStatements.transactionsBottomSheet.noPurchasesForPeriod',
    defaultMessage: 'You do not have any purchases for selected period.',
  },
});
