import type { Instalment, Transaction } from './customerRecords';
import { isReadableDate } from './dates';

type SentPurchase = Omit<Transaction, 'paymentSchedule'> & { paymentSchedule?: Instalment[] | null };

/** One purchase that can't be understood must not take the others along: its schedule then counts as none. */
export function readPurchase(purchase: SentPurchase): Transaction {
  const { dueDate, paymentSchedule } = purchase;
  const isReadable = paymentSchedule?.every(({ paymentDate }) => isReadableDate(paymentDate));
  return {
    ...purchase,
    dueDate: isReadableDate(dueDate) ? dueDate : undefined,
    paymentSchedule: (isReadable && paymentSchedule) || [],
  };
}
