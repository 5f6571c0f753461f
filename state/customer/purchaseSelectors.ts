import { createSelector } from '@reduxjs/toolkit';
import { getCalendarMonthPeriodDates, getCalendarWeekPeriodDates } from '@/shared/domain/calendarDates';
import type { Instalment, Transaction } from '@/shared/domain/customerRecords';
import { readDate } from '@/shared/domain/dates';
import {
  getInstalmentsWithoutOverdue,
  getOpenInstallments,
  getOverdueInstallments,
  sumScheduled,
  updateSelectedInstalmentsWithPaymentAmount,
} from '@/shared/domain/instalments';
import { sumAmounts } from '@/shared/domain/money';
import { CalendarViewType } from '@/shared/domain/payment';
import { TransactionStatus } from '@/shared/domain/purchase';
import {
  type DateGroup,
  getInstalmentDate,
  getTransactionDateWithTimeZone,
  insertDecline,
  insertDeclineDay,
  splitOpenTransactionsByInstalmentDate,
  splitTransactionsByDay,
} from '@/shared/domain/purchaseLists';
import { appSafeCountrySelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';
import type { PendingPurchaseChallenge } from '@/state/spend/approvals/types';
import {
  calendarDateSelector,
  calendarViewTypeSelector,
  selectedPeriodEndDateSelector,
  selectedPeriodStartDateSelector,
} from '@/state/spend/calendar/selectors';
import type { DeclinedPurchase } from '@/state/spend/purchasesList/types';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';

const CLOSED: TransactionStatus[] = [
  TransactionStatus.COMPLETE,
  TransactionStatus.COMPLETE_PARTIAL_REFUNDED,
  TransactionStatus.REFUND,
];
const NO_PURCHASES: Transaction[] = [];
const NO_DECLINES: DeclinedPurchase[] = [];

// Purchases

export const customerTransactionHistorySelector = (state: RootState) => state.customer.transactionHistory;
export const customerTransactionHistoryResponseHashSelector = (state: RootState) =>
  state.customer.transactionHistory?.responseHash;
export const transactionHistoryRequestSelector = (state: RootState) =>
  state.customer.historyRequests.transactionHistory;
export const purchasesListSelector = (state: RootState) => state.customer.purchasesList;
export const purchasesListRequestSelector = (state: RootState) =>
  state.customer.historyRequests.purchasesList;
/** Whether the purchases list has another page. */
export const canFetchMoreTransactionsSelector = (state: RootState) =>
  state.customer.purchasesList?.transactionsHaveNextPage;
/** The pages of the annual statement that is open. */
export const statementPurchasesSelector = (state: RootState) => state.customer.statementPurchases;
export const statementPurchasesRequestSelector = (state: RootState) =>
  state.customer.historyRequests.statementPurchases;
export const transactionDetailSelector = (state: RootState) => state.customer.transactionDetail;
export const totalOverdueAmountSelector = (state: RootState) =>
  state.customer.transactionDetail?.totalOverdueAmount;

const allTransactionsSelector = (state: RootState) =>
  state.customer.transactionHistory?.allTransactions ?? NO_PURCHASES;
export const openTransactionsSelector = (state: RootState) =>
  state.customer.transactionHistory?.openTransaction ?? NO_PURCHASES;

export const customerHasMadeAPurchaseSelector = (state: RootState) =>
  allTransactionsSelector(state).length > 0;
export const customerHasOpenTransactionsSelector = (state: RootState) =>
  openTransactionsSelector(state).length > 0;
export const customerLastOpenPurchaseSelector = (state: RootState) => openTransactionsSelector(state)[0];
export const customerLastClosedPurchaseSelector = createSelector([allTransactionsSelector], (purchases) =>
  purchases.find(({ status }) => CLOSED.includes(status)),
);

/** The purchase whose next payment is due first. */
export const customerNextTransactionPaymentSelector = createSelector(
  [openTransactionsSelector],
  (purchases) => {
    const dueTimes = purchases.map(({ dueDate }) =>
      dueDate ? readDate(dueDate).getTime() : Number.POSITIVE_INFINITY,
    );
    return purchases[dueTimes.indexOf(Math.min(...dueTimes))];
  },
);

// Purchases by day

/** What a day of the purchases list can hold. The kinds are told apart by the name of their id field. */
export type PurchasesListEntry = Transaction | DeclinedPurchase | PendingPurchaseChallenge;

/** The purchases list by day. A screen that may stay open past midnight passes today's date, to get new headings. */
export const allTransactionsByDaySelector = createSelector(
  [purchasesListSelector, appSafeCountrySelector, (_: RootState, today?: string) => today],
  (list, country) => splitTransactionsByDay(list?.allTransactions ?? [], country),
);

/** The declined purchases of the list. Those older than its fetched pages are left out until more pages are fetched. */
const listedDeclinesSelector = createSelector(
  [
    purchasesListSelector,
    ({ spend }: RootState) =>
      spend.purchasesFilter === PurchaseFilter.ALL ? spend.declinedTransactions : NO_DECLINES,
  ],
  (list, declines) => {
    if (!list) return NO_DECLINES;
    const last =
      list.transactionsHaveNextPage &&
      list.allTransactions.findLast(({ transactionDate }) => transactionDate);
    return last
      ? declines.filter(({ purchaseDate }) => readDate(purchaseDate) >= readDate(last.transactionDate))
      : declines;
  },
);

/** The whole purchases list by day: declined purchases by their dates, and purchases to approve at the top. */
export const allTransactionsHistoryByDaySelector = createSelector(
  [
    allTransactionsByDaySelector,
    listedDeclinesSelector,
    (state: RootState) => state.spend.purchaseChallenges,
    appSafeCountrySelector,
  ],
  (groups, declines, challenges, country): DateGroup<PurchasesListEntry>[] => {
    const days = groups.map(
      ({ key, data }): DateGroup<Transaction | DeclinedPurchase> => ({ key, data: [...data] }),
    );
    for (const decline of declines) {
      const heading = getTransactionDateWithTimeZone(decline.purchaseDate, country);
      const day = days.find(({ key }) => key === heading);
      if (day) insertDecline(day.data, decline);
      else insertDeclineDay(days, heading, decline);
    }
    if (challenges.length === 0) return days;

    const today = getTransactionDateWithTimeZone(new Date().toISOString(), country);
    const others = days.filter(({ key }) => key !== today);
    const boughtToday = days.find(({ key }) => key === today)?.data ?? [];
    return [{ key: today, data: [...challenges, ...boughtToday] }, ...others];
  },
);

// Instalments

export const openInstallmentsSelector = createSelector([openTransactionsSelector], getOpenInstallments);
export const overdueInstallmentsSelector = createSelector([openInstallmentsSelector], getOverdueInstallments);
export const instalmentsWithoutOverdueSelector = createSelector(
  [openInstallmentsSelector],
  getInstalmentsWithoutOverdue,
);

/** The open instalments, grouped by the day on which they are due. */
export const instalmentDaysSelector = createSelector(
  [openTransactionsSelector, appSafeCountrySelector],
  splitOpenTransactionsByInstalmentDate,
);

/** The due day of each open instalment, in the customer's country. */
const dueDaysSelector = createSelector(
  [openInstallmentsSelector, appSafeCountrySelector],
  (instalments, country) =>
    new Map(
      instalments.map((instalment) => [instalment, getInstalmentDate(instalment.paymentDate, country)]),
    ),
);

/** Day keys such as "2024-05-31", both included. */
type Period = readonly [firstDay: string, lastDay: string];

function dueWithin(
  instalments: Instalment[],
  dueDays: Map<Instalment, string>,
  [firstDay, lastDay]: Period,
): Instalment[] {
  return instalments.filter((instalment) => {
    const day = dueDays.get(instalment) ?? '';
    return firstDay !== '' && firstDay <= day && day <= lastDay;
  });
}

const PERIOD_AROUND: Record<CalendarViewType, (day: string) => Period | null> = {
  [CalendarViewType.ALL]: () => null,
  [CalendarViewType.DAILY]: (day) => [day, day],
  [CalendarViewType.WEEKLY]: (day) => {
    const { startOfWeek, endOfWeek } = getCalendarWeekPeriodDates(day);
    return [startOfWeek, endOfWeek];
  },
  [CalendarViewType.MONTHLY]: (day) => {
    const { startOfMonth, endOfMonth } = getCalendarMonthPeriodDates(day);
    return [startOfMonth, endOfMonth];
  },
};

/** The first and last day of the calendar's time frame, or null if it shows everything. */
const calendarPeriodSelector = createSelector(
  [calendarViewTypeSelector, calendarDateSelector],
  (viewType, day) => PERIOD_AROUND[viewType](day),
);

export const instalmentsForSelectedPeriodSelector = createSelector(
  [instalmentsWithoutOverdueSelector, dueDaysSelector, calendarPeriodSelector],
  (instalments, dueDays, period) =>
    period
      ? updateSelectedInstalmentsWithPaymentAmount(dueWithin(instalments, dueDays, period), instalments)
      : instalments,
);

/** The open instalments of the period that the customer chose. Its last day may have been chosen first. */
export const selectedPeriodInstalmentsSelector = createSelector(
  [openInstallmentsSelector, dueDaysSelector, selectedPeriodStartDateSelector, selectedPeriodEndDateSelector],
  (instalments, dueDays, start, end) => {
    const chosen = dueWithin(instalments, dueDays, start <= end ? [start, end] : [end, start]);
    return updateSelectedInstalmentsWithPaymentAmount(chosen, instalments);
  },
);

// Totals

export const selectedPeriodInstalmentsTotalAmountSelector = createSelector(
  [selectedPeriodInstalmentsSelector],
  sumScheduled,
);

const totalsByDaySelector = createSelector([dueDaysSelector], (dueDays) => {
  const totals = new Map<string, number>();
  for (const [{ scheduleAmount }, day] of dueDays) {
    totals.set(day, sumAmounts([totals.get(day) ?? 0, scheduleAmount]));
  }
  return totals;
});

/** What is due on a day such as "2024-05-31"; false while nothing is open at all. */
export const totalAmountForSpecifiedDate = (day: string) => (state: RootState) =>
  openInstallmentsSelector(state).length > 0 && (totalsByDaySelector(state).get(day) ?? 0);

const overdueTotalSelector = createSelector([overdueInstallmentsSelector], sumScheduled);
const outstandingTotalSelector = createSelector([openTransactionsSelector], (purchases) =>
  sumAmounts(purchases.map(({ owingAmount = 0 }) => owingAmount)),
);
const selectedPeriodTotalSelector = createSelector(
  [overdueInstallmentsSelector, instalmentsForSelectedPeriodSelector],
  (overdue, instalments) => sumScheduled([...overdue, ...instalments]),
);

export const totalOutstandingBalanceSelector = (state: RootState) =>
  outstandingTotalSelector(state).toFixed(2);
export const overdueInstallmentsTotalDueSelector = (state: RootState) =>
  overdueTotalSelector(state).toFixed(2);
export const selectedPeriodInstalmentsTotalDueSelector = (state: RootState) =>
  selectedPeriodTotalSelector(state).toFixed(2);

export const instalmentsTotalDueNumberSelector = createSelector(
  [overdueTotalSelector, selectedPeriodTotalSelector, outstandingTotalSelector],
  (overdueTotalDueNumber, selectedPeriodTotalDueNumber, allTotalDueNumber) => ({
    overdueTotalDueNumber,
    selectedPeriodTotalDueNumber,
    allTotalDueNumber,
  }),
);

/** Whether the customer has paid off one of their newest purchases. */
export const hasPaidOffSelector = (state: RootState) =>
  customerTransactionHistorySelector(state)?.allTransactions?.some(
    ({ status }) => status === TransactionStatus.COMPLETE,
  );
