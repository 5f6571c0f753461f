import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setPayNowTold } from '@/state/spend/payNow/actions';
import type { PaymentSubject } from '@/state/spend/payNow/types';

/** In milliseconds. */
const TIME_TO_READ = 1000;

/**
 * Gives what notes that the customer has seen how a payment ended. It notes it by itself after a while: a sheet that was
 * closed just when the outcome came has to tell it again.
 */
export function useOutcomeSeen(subject: PaymentSubject) {
  const dispatch = useDispatch();
  // Another function would start the time anew.
  const note = useCallback(() => dispatch(setPayNowTold(subject)), [dispatch, subject]);
  useEffect(() => {
    const timer = setTimeout(note, TIME_TO_READ);
    return () => clearTimeout(timer);
  }, [note]);
  return note;
}
