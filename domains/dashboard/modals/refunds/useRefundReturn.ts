import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchCustomerSpend, fetchUnmatchedRefunds, postRefundReturn } from '@/state/customer/actions';
import { customerUnmatchedRefundsSelector } from '@/state/customer/selectors';
import type { RefundReturnMatch } from '@/state/customer/types';

/** Sends the pairs of refund and purchase. `onDone` is called once the back end has them. */
export function useRefundReturn(pairs: RefundReturnMatch[], onDone: () => void) {
  const dispatch = useDispatch();
  const { loading, success, error } = useRequestState(postRefundReturn.loadingKey);
  const pending = useSelector(customerUnmatchedRefundsSelector) ?? [];
  const isPending = pairs.some(({ returnTransactionId }) =>
    pending.some(({ transactionId }) => transactionId === returnTransactionId),
  );

  // The back end may have carried out a request that failed here. Then the new list no longer has these refunds.
  useEffect(() => {
    if (!error) return;
    dispatch(fetchUnmatchedRefunds.start());
    dispatch(fetchCustomerSpend.start());
  }, [dispatch, error]);

  const isDone = success || (error && !isPending);
  const done = useEffectEvent(onDone);
  useEffect(() => {
    if (isDone) done();
  }, [isDone]);

  return { isSending: loading || isDone, send: () => dispatch(postRefundReturn.start(pairs)) };
}
