import { useState } from 'react';
import type { RefundCandidate, RefundReturnMatch, UnmatchedRefund } from '@/state/customer/types';

/** The purchases that a refund may still belong to. Each purchase takes only one refund. */
const candidatesFor = ({ matches }: UnmatchedRefund, pairs: RefundReturnMatch[]): RefundCandidate[] =>
  matches.filter(({ transactionId }) =>
    pairs.every(({ purchaseTransactionId }) => purchaseTransactionId !== transactionId),
  );

/** The next refund after the last matched one. Refunds for which no purchase is left are skipped. */
function nextRefund(refunds: UnmatchedRefund[], pairs: RefundReturnMatch[]): UnmatchedRefund | undefined {
  const lastMatched = pairs.at(-1)?.returnTransactionId;
  const start = refunds.findIndex(({ transactionId }) => transactionId === lastMatched) + 1;
  return refunds.slice(start).find((refund) => candidatesFor(refund, pairs).length > 0);
}

/** Leads through the refunds one by one, until each has its purchase. */
export function useRefundMatching(refunds: UnmatchedRefund[]) {
  const [pairs, setPairs] = useState<RefundReturnMatch[]>([]);
  const [selected, select] = useState<RefundCandidate['transactionId']>();
  const refund = nextRefund(refunds, pairs);

  const next = () => {
    if (!refund || !selected) return;
    setPairs([...pairs, { purchaseTransactionId: selected, returnTransactionId: refund.transactionId }]);
    select(undefined);
  };
  const previous = () => {
    setPairs(pairs.slice(0, -1));
    select(pairs.at(-1)?.purchaseTransactionId);
  };

  return {
    pairs,
    /** The refund to match next. Undefined once all that could be matched are. */
    refund,
    candidates: refund ? candidatesFor(refund, pairs) : [],
    matched: refunds.filter(({ transactionId }) =>
      pairs.some(({ returnTransactionId }) => returnTransactionId === transactionId),
    ),
    selected,
    select,
    next,
    previous,
  };
}
