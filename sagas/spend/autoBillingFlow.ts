import { put } from 'typed-redux-saga';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { untilSignOut } from '@/session/untilSignOut';
import { inTurn } from '@/shared/store/operations';
import { toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refreshTransactionDetails } from './transactionDetailsFlow';

/** The last wish has to arrive last. What still waits at a sign-out is nobody's wish any more. */
export function* autoBillingFlow() {
  while (true) yield* untilSignOut(() => inTurn(toggleAutoBilling, handleToggleAutoBilling));
}

/** Has a purchase's instalments collected on their days, or not. */
const handleToggleAutoBilling = attempt(
  toggleAutoBilling,
  function* (payload) {
    const { gpsTransactionId, ...change } = payload;
    const path = fillPath('/customer-api/purchases/{gpsTransactionId}', { gpsTransactionId });
    yield* bodyOf(client.patch(path, change));
    yield* put(toggleAutoBilling.success());
    yield* refreshTransactionDetails(gpsTransactionId);
  },
  silently,
);
