import type { Instalment, Transaction } from './customerRecords';
import { isReadableDate } from './dates';

/** One purchase that can't be understood must not take the others along: its schedule then counts as none. */
export function readPurchase(purchase: Transaction): Transaction {
  const { gpsTransactionId, dueDate, transactionDate, paymentSchedule = [] } = purchase;
  const isReadable = paymentSchedule.every(({ paymentDate }) => isReadableDate(paymentDate));
  return {
    ...purchase,
    // It may come as a number.
    gpsTransactionId: String(gpsTransactionId),
    dueDate: isReadableDate(dueDate) ? dueDate : undefined,
    transactionDate: isReadableDate(transactionDate) ? transactionDate : '',
    paymentSchedule: isReadable ? paymentSchedule.map(withAmount) : [],
  };
}

/** Where its amount is missing, the one that was first set counts: a sum with a gap would be none. */
const withAmount = (instalment: Instalment): Instalment => ({
  ...instalment,
  scheduleAmount: instalment.scheduleAmount ?? instalment.originalInstalmentAmount ?? 0,
});
