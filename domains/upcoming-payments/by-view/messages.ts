import { defineMessages } from '@/i18n/defineMessages';

export const viewMessages = defineMessages({
  all: { id: 'components.paymentsCalendar.all', defaultMessage: 'All' },
  daily: { id: 'components.paymentsCalendar.daily', defaultMessage: 'Daily' },
  weekly: { id: 'components.paymentsCalendar.weekly', defaultMessage: 'Weekly' },
  monthly: { id: 'components.paymentsCalendar.monthly', defaultMessage: 'Monthly' },
});

export const calendarMessages = defineMessages({
  totalDue: { id: 'components.paymentsCalendar.totalDue', defaultMessage: 'Total due' },
  totalDueCurrentTimeFrame: {
    id: 'components.paymentsCalendar.totalDueCurrentTimeFrame',
    defaultMessage: 'Total due {type, select, daily {today} weekly {this week} other {this month}}',
  },
  totalDueFutureTimeFrame: {
    id: 'components.paymentsCalendar.totalDueFutureTimeFrame',
    defaultMessage:
      'Total due {type, select, daily {on selected day} weekly {on selected week} other {in {monthName}}}',
  },
  chooseTimeFrame: {
    id: 'components.paymentsCalendarViewTypePicker.chooseTimeFrame',
    defaultMessage: 'Choose your time frame',
  },
});

export const balanceMessages = defineMessages({
  yourBalance: {
    id: 'components.paymentsCalendarOutstanidngBalance.yourBalance',
    defaultMessage: 'Outstanding balance: {amount}',
  },
  yourOverdue: {
    id: 'components.paymentsCalendarOutstanidngBalance.yourOverdue',
    defaultMessage: 'You are {amount} overdue',
  },
});
