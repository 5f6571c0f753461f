import type { Transaction } from './customerRecords';
import { isReadableDate } from './dates';

/** One purchase that can't be understood must not take the others along: its schedule then counts as none. */
export function readPurchase(sent: object): Transaction {
  // What comes as null counts as absent.
  const purchase = Object.fromEntries(
    Object.entries(sent).filter(([, value]) => value !== null),
  ) as Transaction;
  const { gpsTransactionId, dueDate, transactionDate, paymentSchedule } = purchase;
  const isReadable = paymentSchedule?.every(({ paymentDate }) => isReadableDate(paymentDate));
  return {
    ...purchase,
    // It may come as a number.
    gpsTransactionId: String(gpsTransactionId),
    dueDate: isReadableDate(dueDate) ? dueDate : undefined,
    transactionDate: isReadableDate(transactionDate) ? transactionDate : '',
    paymentSchedule: (isReadable && paymentSchedule) || [],
  };
}
