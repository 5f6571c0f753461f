import { createSelector } from '@reduxjs/toolkit';
import { getInstalmentsCustomerLedgersForPayNowMulti } from '@/shared/domain/instalments';
import { PaymentOptionsMultiple, Status3ds } from '@/shared/domain/payment';
import {
  instalmentsForSelectedPeriodSelector,
  openInstallmentsSelector,
  overdueInstallmentsSelector,
} from '@/state/customer/purchaseSelectors';
import type { RootState } from '@/state/rootState';

export const payNowLoadingSelector = (state: RootState) => state.spend.isLoadingPayNow;

export const payNow3dsChallengeSelector = (state: RootState) => state.spend.payNow3dsChallenge;

export const payNow3dsChallengeResultSelector = createSelector(
  [(state: RootState) => state.spend.payNow3dsResult],
  ({ title, message, status, challengeFinished }) => ({
    title,
    message,
    isSuccess: status === Status3ds.CREATED,
    challengeFinished,
  }),
);

export const payNowModalOpenedSelector = (state: RootState) => state.spend.payNowModalOpened;

export const payNowOptionSelectedSelector = (state: RootState) => state.spend.payNowOptionSelected;

export const payNowLatestAmountSelector = (state: RootState) => state.spend.payNowLatestAmount;

/** How many instalments of which purchases an option pays. */
export const generateInstalmentsLedgerMultiPaySelector = createSelector(
  [
    openInstallmentsSelector,
    overdueInstallmentsSelector,
    instalmentsForSelectedPeriodSelector,
    (_: RootState, option?: PaymentOptionsMultiple) => option,
  ],
  (open, overdue, ofPeriod, option) => {
    if (option === PaymentOptionsMultiple.PayOverdue)
      return getInstalmentsCustomerLedgersForPayNowMulti(overdue);
    if (option === PaymentOptionsMultiple.PaySelectedPeriod) {
      // The period holds no overdue instalment, so none is counted twice.
      return getInstalmentsCustomerLedgersForPayNowMulti([...ofPeriod, ...overdue]);
    }
    return getInstalmentsCustomerLedgersForPayNowMulti(open);
  },
);
