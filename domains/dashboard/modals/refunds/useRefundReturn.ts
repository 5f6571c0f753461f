import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchCustomerSpend, fetchUnmatchedRefunds, postRefundReturn } from '@/state/customer/actions';
import { customerUnmatchedRefundsSelector } from '@/state/customer/selectors';
import type { RefundReturnMatch } from '@/state/customer/types';
import { useWhen } from '@/ui/hooks/useWhen';

/** Sends the pairs of refund and purchase. `onDone` is called once the back end has them. */
export function useRefundReturn(pairs: RefundReturnMatch[], onDone: () => void) {
  const dispatch = useDispatch();
  const { loading, success, error } = useRequestState(postRefundReturn.loadingKey);
  const pending = useSelector(customerUnmatchedRefundsSelector) ?? [];
  const isPending = pairs.some(({ returnTransactionId }) =>
    pending.some(({ transactionId }) => transactionId === returnTransactionId),
  );

  // The back end may have carried out a request that failed here. Then the new list no longer has these refunds.
  useWhen(error, () => {
    dispatch(fetchUnmatchedRefunds.start());
    dispatch(fetchCustomerSpend.start());
  });

  const isDone = success || (error && !isPending);
  useWhen(isDone, onDone);

  return { isSending: loading || isDone, send: () => dispatch(postRefundReturn.start(pairs)) };
}
