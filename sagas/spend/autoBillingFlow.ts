import { put } from 'typed-redux-saga';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { latest } from '@/shared/store/operations';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';

export function* autoBillingFlow() {
  yield* latest(toggleAutoBilling, handleToggleAutoBilling);
}

/** Has a purchase's instalments collected on their days, or not. */
const handleToggleAutoBilling = attempt(
  toggleAutoBilling,
  function* (payload) {
    const { gpsTransactionId, ...change } = payload;
    const path = fillPath('/customer-api/purchases/{gpsTransactionId}', { gpsTransactionId });
    yield* bodyOf(client.patch(path, change));
    yield* put(toggleAutoBilling.success());
    yield* put(fetchTransactionDetails.start({ gpsTransactionId }));
  },
  silently,
);
