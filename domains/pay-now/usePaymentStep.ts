import { useState } from 'react';
import { useSelector } from 'react-redux';
import { customerDebitCardSelector } from '@/state/customer/selectors';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { useIsSettled } from '@/ui/hooks/useIsSettled';

/**
 * How far the customer has come with a payment. Whoever pays or links another card elsewhere meanwhile is back at the
 * `first` step, and so sees the new `sums` or the new card before paying here. `isSeen` is false for a moment after such
 * a change: a tap may still be meant for what stood there before. `news` names the change for `NextStep`.
 */
export function usePaymentStep<Step>(first: Step, sums: string) {
  const isPaying = useSelector(payNowLoadingSelector);
  const card = useSelector(customerDebitCardSelector)?.cardNumber;
  const [reached, setReached] = useState({ step: first, sums, card });
  // A card that becomes known only now hasn't replaced another.
  const isSame = reached.sums === sums && (!reached.card || reached.card === card);
  // A payment under way needs its step, which holds the field with the card's security code.
  const isKept = isPaying || isSame;
  const figures = `${card} ${sums}`;
  return {
    step: isKept ? reached.step : first,
    setStep: (next: Step) => setReached({ step: next, sums, card }),
    isSeen: useIsSettled(figures),
    news: !isKept && figures,
  };
}
