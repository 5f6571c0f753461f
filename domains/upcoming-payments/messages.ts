import { defineMessages } from '@/i18n/defineMessages';

/** The texts that the first list (`by-view`) and the newer one (`multi-pay`) share. */
export const upcomingMessages = defineMessages({
  noUpcomingInstalments: {
    id: 'components.paymentsCalendar.noUpcomingInstalments',
    defaultMessage: 'You have no upcoming instalments',
  },
  overdueInstalments: {
    id: 'components.upcomingPayments.overdueInstalments',
    defaultMessage: 'Your instalment is overdue',
  },
  instalment: { id: 'components.upcomingPayments.instalment', defaultMessage: '{number} instalment' },
  makeAPayment: { id: 'components.paymentsCalendar.makeAPayment', defaultMessage: 'Make a payment' },
  previous: { id: 'components.paymentsCalendar.previous', defaultMessage: 'Previous' },
  next: { id: 'components.paymentsCalendar.next', defaultMessage: 'Next' },
});
