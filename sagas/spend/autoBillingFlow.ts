import { put, select } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import { untilSignOut } from '@/session/untilSignOut';
import { getTransactionState } from '@/shared/domain/transactionState';
import { endOf, inTurn, type PayloadOf } from '@/shared/store/operations';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { transactionPaymentDetailsSelector } from '@/state/spend/purchaseDetails/selectors';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refreshTransactionDetails } from './transactionDetailsFlow';

/** Changes are sent one after the other, so that the last one holds. A sign-out drops those that still wait. */
export function* autoBillingFlow() {
  while (true) yield* untilSignOut(() => inTurn(toggleAutoBilling, handleToggleAutoBilling));
}

/** Switches the automatic collection of a purchase's instalments on or off. */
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

/** Whether the change was made. When no answer came, only the purchase itself can tell. */
function* isDone({ gpsTransactionId, skipAutoDeduct }: PayloadOf<typeof toggleAutoBilling>) {
  const isOpen = yield* refreshTransactionDetails(gpsTransactionId);
  if (!isOpen) return false;
  yield* endOf(fetchTransactionDetails);
  const purchase = yield* select(transactionPaymentDetailsSelector);
  return getTransactionState(purchase).autoBillingDisabled === skipAutoDeduct;
}
