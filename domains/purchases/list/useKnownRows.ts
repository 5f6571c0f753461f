import { useEffect, useState } from 'react';
import type { PurchaseRow } from './toRows';

/** A row counts as new for this many milliseconds. If it is first drawn later, the customer has only scrolled to it. */
const ARRIVAL = 500;

/** The keys of the rows that have been in the list for a while. */
export function useKnownRows(rows: PurchaseRow[]): ReadonlySet<string> {
  const [known] = useState(() => new Set<string>());
  useEffect(() => {
    const timer = setTimeout(() => {
      for (const { key } of rows) known.add(key);
    }, ARRIVAL);
    return () => clearTimeout(timer);
  }, [known, rows]);
  return known;
}
