import { put, select } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { untilSignOut } from '@/session/untilSignOut';
import { getTransactionState } from '@/shared/domain/transactionState';
import { endOf, inTurn, type PayloadOf } from '@/shared/store/operations';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { transactionPaymentDetailsSelector } from '@/state/spend/purchaseDetails/selectors';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { isUndecided } from '../isUndecided';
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
    const path = fillPath(API_URI.PURCHASES.PURCHASE, { gpsTransactionId });
    try {
      yield* bodyOf(client.patch(path, change));
    } catch (error) {
      if (!isUndecided(error) || !(yield* isDone(payload))) throw error;
      yield* put(toggleAutoBilling.success());
      return;
    }
    yield* put(toggleAutoBilling.success());
    yield* refreshTransactionDetails(gpsTransactionId);
  },
  silently,
);

/** Only the purchase itself can say so when no answer came. */
function* isDone({ gpsTransactionId, skipAutoDeduct }: PayloadOf<typeof toggleAutoBilling>) {
  const isOpen = yield* refreshTransactionDetails(gpsTransactionId);
  if (!isOpen) return false;
  yield* endOf(fetchTransactionDetails);
  const purchase = yield* select(transactionPaymentDetailsSelector);
  return getTransactionState(purchase).autoBillingDisabled === skipAutoDeduct;
}
