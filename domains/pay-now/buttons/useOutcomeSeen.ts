import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setPayNowTold } from '@/state/spend/payNow/actions';
import type { PaymentSubject } from '@/state/spend/payNow/types';

/** In milliseconds. */
const TIME_TO_READ = 1000;

/**
 * Gives a function that notes that the customer has seen how a payment ended. An outcome that stays on screen for a
 * second counts as seen anyway. If the sheet closes sooner, it shows the outcome again the next time.
 */
export function useOutcomeSeen(subject: PaymentSubject) {
  const dispatch = useDispatch();
  // Must stay the same function: a new one would start the timer again.
  const note = useCallback(() => dispatch(setPayNowTold(subject)), [dispatch, subject]);
  useEffect(() => {
    const timer = setTimeout(note, TIME_TO_READ);
    return () => clearTimeout(timer);
  }, [note]);
  return note;
}
