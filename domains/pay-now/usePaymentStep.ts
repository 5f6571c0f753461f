import { useState } from 'react';
import { useSelector } from 'react-redux';
import { customerDebitCardSelector } from '@/state/customer/selectors';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { useIsSettled } from '@/ui/hooks/useIsSettled';

/**
 * How far the customer has come with a payment. Whoever pays or links another card elsewhere meanwhile is back at the
 * `first` step, and so sees the new `sums` or the new card before paying here. `isSeen` is false for a moment after such
 * a change: a tap may still be meant for what stood there before.
 */
export function usePaymentStep<Step>(first: Step, sums: string) {
  const isPaying = useSelector(payNowLoadingSelector);
  const card = useSelector(customerDebitCardSelector);
  const shown = `${card?.cardNumber} ${sums}`;
  const [reached, setReached] = useState({ step: first, shown });
  // A payment under way needs its step, which holds the field with the card's security code.
  const step = isPaying || reached.shown === shown ? reached.step : first;
  const setStep = (next: Step) => setReached({ step: next, shown });
  const isSeen = useIsSettled(shown);
  return [step, setStep, isSeen] as const;
}
