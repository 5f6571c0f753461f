import type { Instalment, Transaction } from './customerRecords';
import { isReadableDate } from './dates';

/** One unreadable date must not break the whole list: its purchase then counts as one without a schedule. */
export function readPurchase(purchase: Transaction): Transaction {
  const { gpsTransactionId, dueDate, transactionDate, paymentSchedule = [] } = purchase;
  const isReadable = paymentSchedule.every(({ paymentDate }) => isReadableDate(paymentDate));
  return {
    ...purchase,
    // The id may come as a number.
    gpsTransactionId: String(gpsTransactionId),
    dueDate: isReadableDate(dueDate) ? dueDate : undefined,
    transactionDate: isReadableDate(transactionDate) ? transactionDate : '',
    paymentSchedule: isReadable ? paymentSchedule.map(withAmount) : [],
  };
}

/** A missing amount would turn each sum into NaN: the amount that was first set takes its place. */
const withAmount = (instalment: Instalment): Instalment => ({
  ...instalment,
  scheduleAmount: instalment.scheduleAmount ?? instalment.originalInstalmentAmount ?? 0,
});
