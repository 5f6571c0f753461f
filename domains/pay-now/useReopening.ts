import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Status3ds } from '@/shared/domain/payment';
import { setPayNowModalOpened } from '@/state/spend/payNow/actions';
import { payNowModalOpenedSelector, payNowSheetSelector } from '@/state/spend/payNow/selectors';
import type { PaymentSubject } from '@/state/spend/payNow/types';
import { usePaymentOf } from './usePaymentOf';

interface Reopening {
  subject: PaymentSubject;
  /** Nothing is left to pay: the customer has no reason to open the sheet again. */
  isPaidOff: boolean;
  reopen: () => void;
}

/**
 * Opens the sheet by itself in three cases: the customer comes back from linking a card, comes from the dashboard to
 * pay, or has paid everything but closed the sheet before it thanked them.
 */
export function useReopening({ subject, isPaidOff, reopen }: Reopening) {
  const dispatch = useDispatch();
  const isWanted = useSelector(payNowModalOpenedSelector) === subject;
  const isOpen = useSelector(payNowSheetSelector) === subject;
  const isPaid = usePaymentOf(subject)?.outcome?.status === Status3ds.CREATED;
  const isThanked = isOpen || !isPaid || !isPaidOff;
  const isInFront = useIsFocused();

  const open = useEffectEvent(() => {
    reopen();
    dispatch(setPayNowModalOpened(undefined));
  });
  useEffect(() => {
    if ((isWanted || !isThanked) && isInFront) open();
  }, [isWanted, isThanked, isInFront]);
}
