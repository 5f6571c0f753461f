import { put, select } from 'typed-redux-saga';
import { forgetEntries, readOrFail, writeEntries } from '@/session/secureEntries';
import { untilSignOut } from '@/session/untilSignOut';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { authCustomerSelector } from '@/state/auth/selectors';
import { setPayNowFound } from '@/state/spend/payNow/actions';
import { unsettledPaymentsSelector } from '@/state/spend/payNow/selectors';
import { type EarlyPayment, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';

const { UNSETTLED_PAYMENTS } = StorageKey;
/** Takes the place of an entry that can't be read, because any payment may still be unsettled. */
const ANY_PAYMENT: EarlyPayment = { subject: SEVERAL_PURCHASES, amount: 0, currency: '' };

/** Has the phone remember the payments whose outcome isn't known yet: the app can be closed before they end. */
export function* keepUnsettledPayments() {
  const customer = yield* select(authCustomerSelector);
  const payments = yield* select(unsettledPaymentsSelector);
  const notCleared = 'SecureStore: keepUnsettledPayments - Failed to clear payments';
  if (payments.length === 0) {
    yield* forgetEntries([UNSETTLED_PAYMENTS], notCleared, customer?.emailId);
    return;
  }
  yield* writeEntries(
    { [UNSETTLED_PAYMENTS]: JSON.stringify(payments) },
    { notSet: 'SecureStore: keepUnsettledPayments - Failed to set payments', notCleared },
    customer?.emailId,
  );
}

/** Loads the payments that the phone remembers. The app has missed how they ended, so their outcome is unknown. */
export function* findUnsettledPayments() {
  yield* untilSignOut(function* () {
    const payments = yield* readPayments();
    yield* put(setPayNowFound(payments.map((payment) => ({ ...payment, outcome: { isUnknown: true } }))));
  });
}

function* readPayments() {
  const customer = yield* select(authCustomerSelector);
  const warning = 'SecureStore: findUnsettledPayments - Failed to get payments';
  try {
    const entry = yield* readOrFail(UNSETTLED_PAYMENTS, warning, customer?.emailId);
    const payments: EarlyPayment[] = JSON.parse(entry ?? '[]');
    return payments.every(({ customerLedgerIds }) => Array.isArray(customerLedgerIds))
      ? payments
      : [ANY_PAYMENT];
  } catch {
    return [ANY_PAYMENT];
  }
}
