import { differenceInCalendarDays, isBefore, isToday, parseISO } from 'date-fns';
import type { ColorName } from '@/shared/theme/colors';
import { APP_COLORS } from '@/shared/theme/legacyPalette';
import type { CountryCode } from './country';
import type { Instalment, Transaction } from './customerRecords';
import { formatTransactionScheduleDate } from './dates';
import { formatCurrency, sumAmounts } from './money';
import { PaymentStatusID } from './payment';

export const DAYS_IN_WEEK = 7;
/** The number of a plan's last instalment. */
export const TOTAL_INSTALMENTS_AMOUNT = 4;

/** Paid before it was due. */
export function isEarlyPayment({ paymentReceivedDate, paymentDate }: Instalment): boolean {
  return paymentReceivedDate ? isBefore(parseISO(paymentReceivedDate), parseISO(paymentDate)) : false;
}

/** Moved to a later date. The first instalment never counts as moved. */
export function isPaymentSnoozed({ origPaymentDate, scheduleNumber }: Instalment): boolean {
  return Boolean(origPaymentDate) && scheduleNumber > 1;
}

export function paymentDueToday({ paymentDate }: Instalment): boolean {
  return isToday(parseISO(paymentDate));
}

/** Tomorrow is 1, yesterday -1. */
export function getDifferenceInDays({ paymentDate }: Pick<Instalment, 'paymentDate'>): number {
  return differenceInCalendarDays(parseISO(paymentDate), new Date());
}

/** The next instalment if it isn't overdue, else the fourth. */
export function findNextScheduled(paymentSchedule: readonly Instalment[]): Instalment | undefined {
  return paymentSchedule.find(
    ({ nextPayment, missedPayment, scheduleNumber }) =>
      (nextPayment && !missedPayment) || scheduleNumber === TOTAL_INSTALMENTS_AMOUNT,
  );
}

type Stage = 'missed' | 'soon' | 'settled' | 'later';

function getStage(instalment: Instalment): Stage {
  if (instalment.missedPayment) return 'missed';
  if (isSettled(instalment)) return 'settled';
  const isOpen = instalment.paymentStatusId === PaymentStatusID.OPEN;
  return isOpen && getDifferenceInDays(instalment) < DAYS_IN_WEEK ? 'soon' : 'later';
}

function isSettled({ paymentStatusId }: Instalment): boolean {
  return paymentStatusId === PaymentStatusID.PAID || paymentStatusId === PaymentStatusID.REFUND;
}

const COLOR_NAMES: Record<Stage, ColorName> = {
  missed: 'red',
  soon: 'blue',
  settled: 'slate',
  later: 'darkGrey',
};

const LEGACY_COLORS: Record<Stage, string> = {
  missed: APP_COLORS.red,
  soon: APP_COLORS.blue,
  settled: APP_COLORS.black,
  later: APP_COLORS.gray4,
};

export function getPaymentColorName(instalment: Instalment): ColorName {
  return COLOR_NAMES[getStage(instalment)];
}

export function getPaymentColor(instalment: Instalment | undefined): string {
  return LEGACY_COLORS[instalment ? getStage(instalment) : 'later'];
}

/** What was paid, else what is to be paid. */
export function getDisplayedAmount(instalment: Instalment, currency: string): string {
  const { scheduleAmount, originalInstalmentAmount, originalPaymentAmount } = instalment;
  const amount = isSettled(instalment) ? originalPaymentAmount : scheduleAmount || originalInstalmentAmount;
  return formatCurrency(instalment.currency ?? currency, amount);
}

/** The next payment of an open purchase reads "in 3 days" when it is less than a week away. */
export function getDateToDisplayWithTimezone(
  instalment: Instalment,
  isPurchaseComplete: boolean,
  dateText: string,
  country: CountryCode,
): string {
  const days = getDifferenceInDays({ paymentDate: dateText });
  const isAwaited = instalment.nextPayment && !isPurchaseComplete && !isEarlyPayment(instalment);
  if (!isAwaited || days < 1 || days >= DAYS_IN_WEEK) return formatTransactionScheduleDate(dateText, country);
  return days === 1 ? 'in 1 day' : `in ${days} days`;
}

/** The sum to pay for these instalments. */
export const sumScheduled = (instalments: readonly Instalment[]) =>
  sumAmounts(instalments.map(({ scheduleAmount }) => scheduleAmount));

export function getOpenInstallments(transactions: readonly Transaction[] | undefined): Instalment[] {
  return (transactions ?? [])
    .flatMap(({ paymentSchedule }) => paymentSchedule)
    .filter(({ paymentStatusId }) => paymentStatusId === PaymentStatusID.OPEN);
}

export function getOverdueInstallments(instalments: readonly Instalment[] | undefined): Instalment[] {
  return (instalments ?? []).filter(({ missedPayment }) => missedPayment);
}

export function getInstalmentsWithoutOverdue(instalments: readonly Instalment[] | undefined): Instalment[] {
  return (instalments ?? []).filter(({ missedPayment }) => !missedPayment);
}

export function getOverdueTransactions(transactions: readonly Transaction[]): Transaction[] {
  return transactions.filter(({ paymentSchedule }) => getOverdueInstallments(paymentSchedule).length > 0);
}

/**
 * Gives the chosen instalments the amounts to show and to pay. A payment always settles the first open instalments of a
 * purchase, whichever the customer chose. So each chosen one gets the amount of the one that is settled in its place.
 */
export function updateSelectedInstalmentsWithPaymentAmount(
  selected: readonly Instalment[],
  open: readonly Instalment[],
): Instalment[] {
  return selected.map((instalment, index) => {
    const isOfPurchase = (each: Instalment) => each.customerLedgerId === instalment.customerLedgerId;
    const place = selected.slice(0, index).filter(isOfPurchase).length;
    const settled = open.filter(isOfPurchase)[place] ?? instalment;
    return { ...instalment, scheduleAmount: settled.scheduleAmount };
  });
}

export interface CustomerLedgerToPay {
  ledgerId: Instalment['customerLedgerId'];
  instalmentsToPay: number;
}

/** Counts, for each purchase, how many of these instalments belong to it. */
export function getInstalmentsCustomerLedgersForPayNowMulti(
  instalments: readonly Instalment[] | undefined,
): CustomerLedgerToPay[] | undefined {
  if (!instalments) return undefined;
  const counts = new Map<CustomerLedgerToPay['ledgerId'], number>();
  for (const { customerLedgerId } of instalments) {
    counts.set(customerLedgerId, (counts.get(customerLedgerId) ?? 0) + 1);
  }
  return Array.from(counts, ([ledgerId, instalmentsToPay]) => ({ ledgerId, instalmentsToPay }));
}

interface DatedPayment {
  paymentReceivedDate?: string;
  paymentDate?: string;
  transactionDate?: string;
}

/** Payments and refunds in one list, the earliest first and those without a date last. */
export function paymentsAndPartialRefunds<Payment extends DatedPayment, Refund extends DatedPayment>(
  payments: readonly Payment[],
  partialRefunds: readonly Refund[],
): (Payment | Refund)[] {
  const timeOf = ({ paymentReceivedDate, paymentDate, transactionDate }: DatedPayment) =>
    parseISO(paymentReceivedDate || paymentDate || transactionDate || '').getTime() || Number.MAX_VALUE;
  return [...payments, ...partialRefunds].sort((a, b) => timeOf(a) - timeOf(b));
}
