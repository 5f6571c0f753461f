import type { UnknownAction } from '@reduxjs/toolkit';
import { all, delay, put, race, select, take } from 'typed-redux-saga';
import { untilNextStart, untilSignOut } from '@/session/untilSignOut';
import { GROWING_PAUSES } from '@/shared/config/constants';
import { endOf, type Operation } from '@/shared/store/operations';
import { authTokenSelector } from '@/state/auth/selectors';
import {
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchTransactionDetail,
  fetchTransactionHistory,
} from '@/state/customer/actions';
import { customerSpendRetailerIdSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import {
  refreshFigures,
  setClearPayNowChallenge,
  setPayNow3dsChallengeResult,
  setPayNowTold,
} from '@/state/spend/payNow/actions';
import { payNowSheetSelector } from '@/state/spend/payNow/selectors';
import { type PaymentSubject, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { currentTransactionIdSelector } from '@/state/spend/purchaseDetails/selectors';
import { setTransactionHistoryPage } from '@/state/spend/purchasesList/actions';
import { purchasesFilterSelector } from '@/state/spend/purchasesList/selectors';
import { fetchTransactionSnoozeAllowed } from '@/state/spend/snooze/actions';

/**
 * However a payment ended, only the back end knows what is owed now and what may be spent. Until these figures have
 * come, the app still asks for money that has been paid. If a purchase or another payment's sheet has been opened
 * meanwhile, it shows the old figures, so they are fetched again too.
 */
export function* handleRefreshFigures(subject: PaymentSubject) {
  // While the app is locked, nothing can be fetched. Once it is open again, it fetches these figures anyway.
  if (!(yield* select(authTokenSelector))) return;
  yield* untilNextStart(function* () {
    if (subject === SEVERAL_PURCHASES || (yield* select(payNowSheetSelector)) === SEVERAL_PURCHASES) {
      yield* put(fetchTransactionHistory.start({ page: 1 }));
      yield* put(setTransactionHistoryPage(1));
    }
    const transactionId = yield* select(currentTransactionIdSelector);
    if (transactionId) yield* put(fetchTransactionSnoozeAllowed.start({ transactionId }));
    yield* all([
      insistOn(fetchCustomerSpend, (state) =>
        fetchCustomerSpend.start({ retailerId: customerSpendRetailerIdSelector(state) }),
      ),
      insistOn(fetchCustomerPlan, () => fetchCustomerPlan.start()),
      insistOn(fetchTransactionDetail, () => fetchTransactionDetail.start()),
      // The customer may be back at the purchases list, so it is fetched with its filter. The answer also holds all
      // open purchases, whatever the filter.
      insistOn(fetchTransactionHistory, (state) =>
        fetchTransactionHistory.start({ page: 1, filter: purchasesFilterSelector(state), keepsPages: true }),
      ),
      // A payment for several purchases may have paid the one whose page is open.
      insistOn(fetchTransactionDetails, (state) => {
        const gpsTransactionId = currentTransactionIdSelector(state);
        return gpsTransactionId ? fetchTransactionDetails.start({ gpsTransactionId }) : undefined;
      }),
    ]);
  });
}

/**
 * Starts an operation, and again after each pause until it has succeeded. If another screen starts it meanwhile, that
 * counts too. `find` gives the action for each try, or nothing if none is needed any more.
 */
function* insistOn(operation: Operation, find: (state: RootState) => UnknownAction | undefined) {
  const first = yield* select(find);
  if (!first) return;
  yield* put(first);
  for (const pause of GROWING_PAUSES) {
    if ((yield* endOf(operation)).isDone) return;
    const { isStarted } = yield* race({ isStarted: take(operation.start), over: delay(pause) });
    const next = yield* select(find);
    if (!next) return;
    if (!isStarted) yield* put(next);
  }
}

/**
 * Runs while a payment sheet is open. If the sheet tells how a payment ended, all figures are fetched once more as it
 * closes: after a fetch that has failed, the customer needn't wait for the next try.
 */
export function* refreshOnceClosed(sheet: PaymentSubject) {
  yield* untilSignOut(function* () {
    yield* take([setPayNow3dsChallengeResult.type, setPayNowTold.type]);
    yield* take(setClearPayNowChallenge);
    yield* put(refreshFigures(sheet));
  });
}
