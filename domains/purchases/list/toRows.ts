import type { Transaction } from '@/shared/domain/customerRecords';
import type { DateGroup } from '@/shared/domain/purchaseLists';
import type { PurchasesListEntry } from '@/state/customer/purchaseSelectors';
import type { PendingPurchaseChallenge } from '@/state/spend/approvals/types';
import type { DeclinedPurchase } from '@/state/spend/purchasesList/types';
import type { EntryPlace } from '../entry/PaymentEntryContainer';

type Content =
  | { kind: 'day'; title: string }
  | { kind: 'purchase'; transaction: Transaction; place: EntryPlace }
  | { kind: 'decline'; decline: DeclinedPurchase; place: EntryPlace }
  | { kind: 'approval'; pendingPurchase: PendingPurchaseChallenge; place: EntryPlace };

/** One row of the list: the heading of a day, or a purchase, a decline or an approval below it. */
export type PurchaseRow = Content & { key: string };

export const toRows = (days: DateGroup<PurchasesListEntry>[]): PurchaseRow[] =>
  days.flatMap(({ key, data }) => [
    { key, kind: 'day', title: key },
    ...data.map((entry, index) =>
      toRow(entry, { isFirstSectionItem: index === 0, isLastSectionItem: index === data.length - 1 }),
    ),
  ]);

/** The name of its id tells whether an entry is a purchase, a decline or an approval. */
function toRow(entry: PurchasesListEntry, place: EntryPlace): PurchaseRow {
  if ('gpsTransactionId' in entry) {
    return { key: entry.gpsTransactionId, kind: 'purchase', transaction: entry, place };
  }
  if ('transactionId' in entry) return { key: entry.transactionId, kind: 'decline', decline: entry, place };
  return { key: entry.secure3DActionId, kind: 'approval', pendingPurchase: entry, place };
}
