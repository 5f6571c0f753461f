import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages({
  /** Stands in for the retailer's name if a purchase has none. */
  varboAnywhere: { id: 'paymentDetails.paymentSummary.varboAnywhere', defaultMessage: 'Varbo Anywhere' },
});

export const overduePaymentsMessages = defineMessages<
  'cardTitle' | 'cardMessagePayIn1Available' | 'cardMessage' | 'buttonText'
>({
  cardTitle: { id: 'components.overduePaymentsCard.cardTitle', defaultMessage: 'Overdue payments' },
  cardMessagePayIn1Available: {
    id: 'components.overduePaymentsCard.cardMessagePayIn1Available',
    defaultMessage:
      "You can still use Varbo to Pay now but you'll need to clear your balance of {amount} to Pay over 6 weeks.",
  },
  cardMessage: {
    id: 'components.overduePaymentsCard.cardMessage',
    defaultMessage: 'You have overdue payments of {amount}. Pay off your balance to continue spending.',
  },
  buttonText: { id: 'components.overduePaymentsCard.buttonText', defaultMessage: 'Pay now' },
});
