import { defineMessages } from '@/i18n/defineMessages';

export const listMessages = defineMessages({
  emptyListText: {
    id: 'components.upcomingPayments.emptyListText',
    defaultMessage: 'You have no instalments due during the selected dates',
  },
  makeAPaymentOfAmount: {
    id: 'components.paymentsCalendar.makeAPaymentOfAmount',
    defaultMessage: 'Make a payment of {amount}',
  },
  selectInstalmentsToPay: {
    id: 'components.upcomingPayments.selectInstalmentsToPay',
    defaultMessage: 'Select instalments to pay',
  },
  purchaseOn: {
    id: 'components.upcomingPayments.purchaseOn',
    defaultMessage: '{amount} purchase on {date}',
  },
  progress: {
    id: 'components.upcomingPayments.progress',
    defaultMessage: 'Instalment {number} of {total}, {paid} paid',
  },
});

export const panelMessages = defineMessages({
  pickDateTitle: {
    id: 'components.paymentsCalendar.pickDateTitle',
    defaultMessage: 'Pick your dates or quick select to make a payment',
  },
  totalUpcomingPayments: {
    id: 'components.paymentsCalendar.totalUpcomingPayments',
    defaultMessage: 'Total upcoming payments: {amount}',
  },
  showCalendar: { id: 'components.paymentsCalendar.showCalendar', defaultMessage: 'Show calendar' },
  hideCalendar: { id: 'components.paymentsCalendar.hideCalendar', defaultMessage: 'Hide calendar' },
  nextXDays: { id: 'components.upcomingPayments.nextXDays', defaultMessage: 'Next {amount} days' },
});
