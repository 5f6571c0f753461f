import type { Instalment } from '@/shared/domain/customerRecords';
import { sumScheduled, updateSelectedInstalmentsWithPaymentAmount } from '@/shared/domain/instalments';
import type { DueInstalment, InstalmentDaySection } from '@/shared/domain/purchaseLists';

/** For each purchase, the number of the last instalment that is ticked. All instalments before it are ticked too. */
export type PaymentSchedules = Readonly<Record<DueInstalment['transactionId'], number>>;

export const flattenInstalments = (days: readonly InstalmentDaySection[]): DueInstalment[] =>
  days.flatMap(({ data }) => data);

/** The ticks that result when all these instalments are ticked. */
export function getPaymentSchedules(instalments: readonly DueInstalment[]): PaymentSchedules {
  const last: Record<string, number> = {};
  for (const { transactionId, scheduleNumber } of instalments) {
    last[transactionId] = Math.max(last[transactionId] ?? 0, scheduleNumber);
  }
  return last;
}

export const isTicked = ({ transactionId, scheduleNumber }: DueInstalment, ticked: PaymentSchedules) =>
  scheduleNumber <= (ticked[transactionId] ?? 0);

/** Ticking an instalment also ticks those before it. Unticking it also unticks those after it. */
export const toggle = (instalment: DueInstalment, ticked: PaymentSchedules): PaymentSchedules => ({
  ...ticked,
  [instalment.transactionId]: instalment.scheduleNumber - (isTicked(instalment, ticked) ? 1 : 0),
});

/** The sum to pay. A payment settles the earliest open instalments of a purchase, whichever of them are ticked. */
export const calculateAmountFromSelectedPayments = (
  selected: readonly Instalment[],
  open: readonly Instalment[],
): number => sumScheduled(updateSelectedInstalmentsWithPaymentAmount(selected, open));
