import { addDays, differenceInDays, parseISO } from 'date-fns';
import type { Instalment, Transaction } from './customerRecords';
import {
  findNextScheduled,
  getDifferenceInDays,
  getOverdueInstallments,
  isPaymentSnoozed,
  paymentDueToday,
  sumScheduled,
  TOTAL_INSTALMENTS_AMOUNT,
} from './instalments';
import { PaymentStatusID, PaymentType } from './payment';
import { PurchaseType, TransactionStatus } from './purchase';

/** Once this many instalments are paid, one is left. */
export const NUMBER_OF_INSTALMENTS = 3;
/** How far a snooze moves a due date. */
export const ADDITIONAL_SNOOZE_DAYS = 4;

const MOST_DAYS_OF_SIX_WEEK_PLAN = 60;

const REFUNDED: readonly TransactionStatus[] = [
  TransactionStatus.REFUND,
  TransactionStatus.PARTIAL_REFUNDED,
  TransactionStatus.COMPLETE_PARTIAL_REFUNDED,
];

/** Whether the purchase was refunded, in part or as a whole. */
export const isRefunded = ({ status }: Transaction) => REFUNDED.includes(status);

export type TransactionState = ReturnType<typeof deriveState>;

/** What the screens want to know of a purchase. Without one, every field is absent. */
export function getTransactionState(transaction: Transaction): TransactionState;
export function getTransactionState(transaction: Transaction | undefined): Partial<TransactionState>;
export function getTransactionState(transaction: Transaction | undefined) {
  return transaction ? deriveState(transaction) : {};
}

function deriveState(transaction: Transaction) {
  const { status, purchaseType, paymentType, owingAmount, balance = 0, paymentSchedule } = transaction;
  const isOpen = ({ paymentStatusId }: Instalment) => paymentStatusId === PaymentStatusID.OPEN;

  const missedPaymentSchedule = getOverdueInstallments(paymentSchedule);
  const lastMissedPayment = missedPaymentSchedule.at(-1);
  const lastInstalment = paymentSchedule.at(-1);
  const paidInstalments = getPaidInstalments(transaction);
  const nextInstallment = paymentSchedule.find((instalment) => instalment.nextPayment || isOpen(instalment));
  const nextPaymentSchedule = paymentSchedule.find(
    ({ nextPayment, missedPayment }) => nextPayment || missedPayment,
  );
  const nextScheduledInstalment = findNextScheduled(paymentSchedule);

  const entireLoanSnoozed = !paymentSchedule.some(
    (instalment) => isOpen(instalment) && !instalment.origPaymentDate,
  );
  const firstInstalmentUnpaid = paymentSchedule.slice(0, 1).some(isOpen);
  const canceledInstalment = paymentSchedule.some(
    ({ paymentStatusId }) => paymentStatusId === PaymentStatusID.CANCELLED,
  );
  const hasMissedPayment = missedPaymentSchedule.length > 0;
  const hasSnoozedPayments = paymentSchedule.some(isPaymentSnoozed);
  const dueToday = paymentSchedule.some(
    (instalment) => instalment.nextPayment && paymentDueToday(instalment),
  );

  return {
    entireLoanSnoozed,
    originalInstalmentDate: paymentSchedule.some(({ origPaymentDate }) => Boolean(origPaymentDate)),
    firstInstalmentUnpaid,
    canceledInstalment,
    isLastPayment: paidInstalments.length === NUMBER_OF_INSTALMENTS,
    hasMissedPayment,
    missedPaymentSchedule,
    paidInstalments,
    nextInstallment,
    dueToday,
    nextSnoozeDate: getSnoozedDate(nextInstallment),
    nextPaymentSchedule,
    nextDueAmount: nextPaymentSchedule ? nextPaymentSchedule.scheduleAmount : transaction.nextDueAmount,
    nextDueCurrency: nextPaymentSchedule?.currency ?? transaction.currency,
    hasSnoozedPayments,
    hasBalance: balance > 0,
    closedPayment: owingAmount === 0,
    canSnooze: !(
      entireLoanSnoozed ||
      hasSnoozedPayments ||
      firstInstalmentUnpaid ||
      canceledInstalment ||
      hasMissedPayment ||
      dueToday
    ),
    isPaidInFullWithVarboNow: purchaseType === PurchaseType.VARBO_NOW,
    autoBillingDisabled: lastInstalment ? Boolean(lastInstalment.skipAutoDeduct) : true,
    nextScheduledInstalment,
    lastMissedPayment,
    daysToNextInstallment: nextScheduledInstalment ? getDifferenceInDays(nextScheduledInstalment) : null,
    daysToLastMissedPayment: lastMissedPayment ? getDifferenceInDays(lastMissedPayment) : null,
    transactionRefunded: isRefunded(transaction),
    overdueAmount: sumScheduled(missedPaymentSchedule),
    canMakePayment:
      (paymentType === PaymentType.ON_GOING || paymentType === PaymentType.PARTIAL_REFUNDED) &&
      status !== TransactionStatus.REFUND,
    lastSnoozeDate: getSnoozedDate(paymentSchedule.findLast(isOpen)),
  };
}

function getPaidInstalments({ paymentSchedule }: Transaction): Instalment[] {
  return paymentSchedule.filter(
    ({ paymentStatusId, paymentReceivedDate }) =>
      paymentStatusId === PaymentStatusID.PAID && Boolean(paymentReceivedDate),
  );
}

/** Gives an invalid date if there is no instalment. */
function getSnoozedDate(instalment: Instalment | undefined): Date {
  return addDays(parseISO(instalment?.paymentDate ?? ''), ADDITIONAL_SNOOZE_DAYS);
}

/** The names of the ways in which a purchase can be paid. */
export const TransactionProduct = {
  PAY_NOW: 'PAY_NOW',
  PAY_OVER_6_WEEKS: 'PAY_OVER_6_WEEKS',
  PAY_OVER_3_MONTHS: 'PAY_OVER_3_MONTHS',
} as const;
export type TransactionProduct = (typeof TransactionProduct)[keyof typeof TransactionProduct];

export function getTransactionProductName({
  purchaseType,
  paymentSchedule,
}: Transaction): TransactionProduct {
  if (purchaseType !== PurchaseType.BNPL) return TransactionProduct.PAY_NOW;
  const [first] = paymentSchedule;
  const last = paymentSchedule.at(-1);
  const span = first && last ? differenceInDays(parseISO(last.paymentDate), parseISO(first.paymentDate)) : 0;
  return span > MOST_DAYS_OF_SIX_WEEK_PLAN
    ? TransactionProduct.PAY_OVER_3_MONTHS
    : TransactionProduct.PAY_OVER_6_WEEKS;
}

/** How many of the four instalments are paid, as a share from 0 to 1. */
export function getTransactionProgressValue(transaction: Transaction): number {
  if (transaction.purchaseType === PurchaseType.VARBO_NOW) return 1;
  return getPaidInstalments(transaction).length / TOTAL_INSTALMENTS_AMOUNT;
}

export class TransactionHelper {
  private readonly transaction: Transaction;
  private readonly missed: Instalment[];

  constructor(transaction: Transaction) {
    this.transaction = transaction;
    this.missed = getOverdueInstallments(transaction.paymentSchedule);
  }

  hasMissedPayments = () => this.missed.length > 0;
  getOverdueAmount = () => sumScheduled(this.missed);
  isClosed = () => this.transaction.owingAmount === 0;
  isVarboNow = () => this.transaction.purchaseType === PurchaseType.VARBO_NOW;
  getAmountPaid = () => this.transaction.balance;
  getCurrency = () => this.transaction.currency;
}
