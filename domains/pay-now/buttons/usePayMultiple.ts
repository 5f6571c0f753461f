import { useDispatch } from 'react-redux';
import type { CustomerLedgerToPay } from '@/shared/domain/instalments';
import { payEarly } from '@/state/spend/payNow/actions';
import { type BrowserInfo, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { usePayNowCvv } from './usePayNowCvv';

interface MultipleOrder {
  amount: number;
  currency: string;
  customerLedgers: CustomerLedgerToPay[];
  browserInfo: BrowserInfo;
}

/** Gives a function that pays instalments of several purchases with the linked card. */
export function usePayMultiple() {
  const dispatch = useDispatch();
  const { skipCVVStep } = usePayNowCvv();
  return ({ amount, currency, ...rest }: MultipleOrder) => {
    dispatch(
      payEarly({
        subject: SEVERAL_PURCHASES,
        amount,
        currency,
        by: skipCVVStep ? 'card' : 'card with code',
        request: { paymentAmount: amount.toFixed(2), ...rest },
      }),
    );
  };
}
