import { differenceInHours } from 'date-fns';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { cardAddedTimestampSelector } from '@/state/card/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';

/** Whether the customer can pay without typing the card's security code, such as within an hour of adding the card. */
export function usePayNowCvv() {
  const isAsked = useLDFlag(BooleanFlag.ENABLE_PAY_NOW_CVV);
  const addedAt = useSelector(cardAddedTimestampSelector);
  // Checked only once, so that no code is suddenly asked for when the hour ends in the middle of a payment.
  const isNew = useMemo(() => addedAt !== '' && differenceInHours(new Date(), addedAt) < 1, [addedAt]);
  return { skipCVVStep: !isAsked || isNew };
}
