import { defineMessages } from '@/i18n/defineMessages';

export const entryMessages = defineMessages({
  fee: { id: 'components.paymentEntry.fee', defaultMessage: 'Fee: {amount}' },
  autoBillingState: {
    id: 'components.paymentEntry.autoBillingState',
    defaultMessage: 'Auto Billing {state}',
  },
  returnOf: { id: 'components.paymentEntry.returnOf', defaultMessage: 'Return of {amount}' },
  snoozeMe: { id: 'components.paymentEntry.snoozeMe', defaultMessage: 'Snooze me' },
  dueToday: { id: 'components.paymentEntry.components.dueToday', defaultMessage: 'Next payment due today' },
  nextPaymentOnDay: {
    id: 'components.paymentEntry.components.next_payment_on_day',
    defaultMessage: 'Next payment on {day}',
  },
  nextPaymentInDays: {
    id: 'components.paymentEntry.components.next_payment_in_days',
    defaultMessage: 'Next payment in {days} days',
  },
});

/** What screen readers say for the icon of an instalment. */
export const instalmentMessages = defineMessages({
  missed: { id: 'components.paymentEntry.instalment.missed', defaultMessage: 'Payment missed' },
  snoozed: { id: 'components.paymentEntry.instalment.snoozed', defaultMessage: 'Payment snoozed' },
  soon: { id: 'components.paymentEntry.instalment.soon', defaultMessage: 'Payment due soon' },
  later: { id: 'components.paymentEntry.instalment.later', defaultMessage: 'Payment due later' },
  paid: { id: 'components.paymentEntry.instalment.paid', defaultMessage: 'Paid' },
  refunded: { id: 'components.paymentEntry.instalment.refunded', defaultMessage: 'Refunded' },
  cancelled: { id: 'components.paymentEntry.instalment.cancelled', defaultMessage: 'Cancelled' },
});
