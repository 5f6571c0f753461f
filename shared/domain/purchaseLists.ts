import { isBefore, isSameMonth, isThisYear, max, min, parseISO } from 'date-fns';
import type { CountryCode } from './country';
import type { Instalment, Transaction, TransactionHistory } from './customerRecords';
import { formatCustomerDate, readDate, toCustomerDay } from './dates';
import { findNextScheduled, getOverdueTransactions, sumScheduled } from './instalments';
import { PaymentStatusID } from './payment';
import { PurchaseTabEnum } from './purchase';

/** The entries of a list that belong to one day. */
export interface DateGroup<Entry> {
  key: string;
  data: Entry[];
}

/** What falls due on the day with this key ("2024-03-05"). */
export type InstalmentDaySection = DateGroup<DueInstalment>;

export interface DueInstalment extends Instalment {
  displayName: Transaction['displayName'];
  transactionId: Transaction['gpsTransactionId'];
  originalPurchaseAmount: Transaction['amount'];
  /** When the purchase was made. */
  createdDate: Transaction['createdDate'];
  /** How many of the purchase's instalments come before its first open one. */
  settledInstalments: number;
}

interface DayOptions {
  /** Sorts the list in place by the next due date, and groups it by that date instead of the purchase's own. */
  sortByInstalmentDate?: boolean;
}

/** Purchases under the headings of their days, in the order in which the days first appear. */
export function splitTransactionsByDay(
  transactions: Transaction[],
  country: CountryCode,
  { sortByInstalmentDate = false }: DayOptions = {},
): DateGroup<Transaction>[] {
  if (sortByInstalmentDate) sortOpenTransactionsByInstalmentDate(transactions);
  const headings = new Map<string, string>();
  return groupByKey(transactions, (transaction) => {
    const dateText = sortByInstalmentDate ? nextDueDate(transaction) : transaction.transactionDate;
    const day = toCustomerDay(dateText, country);
    const heading = headings.get(day) ?? getTransactionDateWithTimeZone(dateText, country);
    headings.set(day, heading);
    return heading;
  });
}

/** The heading of a day: Tuesday, 5 Mar, with the year unless it is the current year. */
export function getTransactionDateWithTimeZone(dateText: string, country: CountryCode): string {
  return formatCustomerDate(
    dateText,
    country,
    isThisYear(readDate(dateText)) ? 'eeee, d MMM' : 'eeee, d MMM, yyyy',
  );
}

interface DayEntry {
  transactionDate?: string;
  purchaseDate?: string;
}

/** Puts a declined purchase into its place in `entries`, which run from the latest to the earliest. */
export function insertDecline<Entry extends DayEntry>(
  entries: Entry[],
  decline: Entry & { purchaseDate: string },
): void {
  entries.splice(placeFor(decline.purchaseDate, entries), 0, decline);
}

/** Puts the day of a declined purchase into the list, when nothing else was bought then. */
export function insertDeclineDay<Entry extends DayEntry>(
  days: DateGroup<Entry>[],
  key: string,
  decline: Entry & { purchaseDate: string },
): void {
  const latestOfDays = days.flatMap(({ data }) => data.slice(0, 1));
  days.splice(placeFor(decline.purchaseDate, latestOfDays), 0, { key, data: [decline] });
}

/** The index of the first entry that is earlier than the date, else the end of the list. */
function placeFor(dateText: string, entries: DayEntry[]): number {
  const date = parseISO(dateText);
  const index = entries.findIndex(({ transactionDate, purchaseDate }) =>
    isBefore(parseISO(transactionDate ?? purchaseDate ?? ''), date),
  );
  return index === -1 ? entries.length : index;
}

export function getDisplayedTransactions(
  tab: PurchaseTabEnum | undefined,
  history: TransactionHistory | undefined,
): Transaction[] {
  const open = history?.openTransaction ?? [];
  if (tab === PurchaseTabEnum.UPCOMING) return open;
  if (tab === PurchaseTabEnum.OVERDUE) return getOverdueTransactions(open);
  return history?.allTransactions ?? [];
}

/** The open instalments by the day on which they are due, the earliest first. */
export function splitOpenTransactionsByInstalmentDate(
  transactions: Transaction[] | undefined,
  country: CountryCode,
): InstalmentDaySection[] {
  const instalments = (transactions ?? []).flatMap((transaction) =>
    transaction.paymentSchedule
      .filter(({ paymentStatusId }) => paymentStatusId === PaymentStatusID.OPEN)
      .map((instalment, _, [firstOpen = instalment]) => ({
        ...instalment,
        displayName: transaction.displayName,
        transactionId: transaction.gpsTransactionId,
        originalPurchaseAmount: transaction.amount,
        createdDate: transaction.createdDate,
        settledInstalments: firstOpen.scheduleNumber - 1,
      })),
  );
  return sortInstalmentsByDateDesc(
    groupByKey(instalments, ({ paymentDate }) => getInstalmentDate(paymentDate, country)),
  );
}

/** The key of the day on which the customer has to pay. */
export const getInstalmentDate = toCustomerDay;

/** The due date of the next instalment that isn't overdue yet. If there is none, that of the last instalment. */
export function findNextInstallment({ paymentSchedule }: Transaction): string | undefined {
  return (findNextScheduled(paymentSchedule) ?? paymentSchedule.at(-1))?.paymentDate;
}

/** Sorts the list in place by the next due date, the earliest first. */
export function sortOpenTransactionsByInstalmentDate(transactions: Transaction[]): Transaction[] {
  return sortByDate(transactions, nextDueDate);
}

/** Sorts the list in place by day. In spite of the function's name, the earliest day comes first. */
export function sortInstalmentsByDateDesc(sections: InstalmentDaySection[]): InstalmentDaySection[] {
  return sortByDate(sections, ({ key }) => key);
}

/** The days on which something is due that isn't overdue yet. */
export function getInstalmentsWithoutOverdue(
  sections: readonly InstalmentDaySection[] | undefined,
): InstalmentDaySection[] {
  return (sections ?? []).filter(({ data }) => data.some(({ missedPayment }) => !missedPayment));
}

export function getInstalmentsTotalDueAmount(sections: readonly InstalmentDaySection[] | undefined): number {
  return sumScheduled((sections ?? []).flatMap(({ data }) => data));
}

/** The sum of the instalments that are still to be paid. */
export function getTotalDue(instalments: readonly Instalment[] | undefined): number {
  const open = (instalments ?? []).filter(({ paymentStatusId }) => paymentStatusId === PaymentStatusID.OPEN);
  return sumScheduled(open);
}

/** The current time if nothing is due. */
export function getEarliestInstalmentDate(sections: readonly InstalmentDaySection[] | undefined): Date {
  return sections?.length ? min(sections.map(({ key }) => parseISO(key))) : new Date();
}

/** The current time if nothing is due. */
export function getLatestInstalmentDate(sections: readonly InstalmentDaySection[] | undefined): Date {
  return sections?.length ? max(sections.map(({ key }) => parseISO(key))) : new Date();
}

/** The first due day in the month of the given day, else that day. */
export function getCalendarFirstInstalmentDateForMonth(
  sections: readonly InstalmentDaySection[] | undefined,
  dayKey: string,
): string {
  const day = parseISO(dayKey);
  return sections?.find(({ key }) => isSameMonth(parseISO(key), day))?.key ?? dayKey;
}

export function mergeTransactions(first: Transaction[] = [], second: Transaction[] = []): Transaction[] {
  return [...first, ...second];
}

/** Sorts the list in place, the latest first. */
export function sortTransactionsByDateDesc(transactions: Transaction[]): Transaction[] {
  return sortByDate(transactions, ({ createdDate, transactionDate }) => createdDate ?? transactionDate, -1);
}

/** Sorts the list in place, the earliest first, or with -1 the latest. Entries without a date come last. */
function sortByDate<Entry>(entries: Entry[], dateOf: (entry: Entry) => string, direction = 1): Entry[] {
  const places = new Map(
    entries.map((entry) => [entry, direction * readDate(dateOf(entry)).getTime() || Number.MAX_VALUE]),
  );
  const placeOf = (entry: Entry) => places.get(entry) ?? Number.MAX_VALUE;
  return entries.sort((a, b) => placeOf(a) - placeOf(b));
}

export function sortByMonthAsc<Entry extends { yearMonth: string }>(entries: readonly Entry[] = []): Entry[] {
  return [...entries].sort((a, b) => a.yearMonth.localeCompare(b.yearMonth));
}

function nextDueDate(transaction: Transaction): string {
  return findNextInstallment(transaction) ?? transaction.transactionDate;
}

function groupByKey<Entry>(entries: Entry[], keyOf: (entry: Entry) => string): DateGroup<Entry>[] {
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    const key = keyOf(entry);
    const group = groups.get(key);
    if (group) group.push(entry);
    else groups.set(key, [entry]);
  }
  return Array.from(groups, ([key, data]) => ({ key, data }));
}
