import type { Ref } from 'react';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { PeriodPurchases } from './PeriodPurchases';
import type { StatementPeriod } from './statementDates';

interface TransactionsBottomSheetProps {
  ref: Ref<BottomSheetHandle>;
  /** The year of the statement that was opened last. */
  period?: StatementPeriod;
}

/** Lists the purchases of a statement's year. */
export const TransactionsBottomSheet = ({ ref, period }: TransactionsBottomSheetProps) => (
  <BottomSheetModal ref={ref} isList>
    {period && <PeriodPurchases period={period} />}
  </BottomSheetModal>
);
