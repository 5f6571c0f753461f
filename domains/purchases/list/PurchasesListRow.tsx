import { useMemo } from 'react';
import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentEntry } from '../entry/PaymentEntry';
import { SlideIn } from '../entry/SlideIn';
import { PendingPurchaseEntry } from './PendingPurchaseEntry';
import { PurchaseDeclineEntry } from './PurchaseDeclineEntry';
import { SectionHeader } from './SectionHeader';
import type { PurchaseRow } from './toRows';

interface PurchasesListRowProps {
  row: PurchaseRow;
  /** The keys of the rows that have been in the list for a while. Other rows are new and slide in. */
  known: ReadonlySet<string>;
  /** Without it a purchase takes no taps. */
  onPress?: (purchase: Transaction) => void;
  /** Without it a purchase has no "Snooze me" button. */
  onSnooze?: (purchase: Transaction) => void;
}

/** Slides in when it is new, not when it scrolls back into view. */
export function PurchasesListRow({ row, known, onPress, onSnooze }: PurchasesListRowProps) {
  // Decided once, when the row is first drawn: shortly afterwards `known` contains its key too.
  const isNew = useMemo(() => !known.has(row.key), [known, row.key]);
  return <SlideIn isNew={isNew}>{contentOf(row, { onPress, onSnooze })}</SlideIn>;
}

function contentOf(row: PurchaseRow, handlers: Pick<PurchasesListRowProps, 'onPress' | 'onSnooze'>) {
  if (row.kind === 'day') return <SectionHeader title={row.title} />;
  if (row.kind === 'decline') return <PurchaseDeclineEntry decline={row.decline} {...row.place} />;
  if (row.kind === 'approval') {
    return <PendingPurchaseEntry pendingPurchase={row.pendingPurchase} {...row.place} />;
  }
  return <PaymentEntry transaction={row.transaction} {...row.place} {...handlers} />;
}
