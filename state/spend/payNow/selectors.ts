import { createSelector } from '@reduxjs/toolkit';
import { getInstalmentsCustomerLedgersForPayNowMulti } from '@/shared/domain/instalments';
import { PaymentOptionsMultiple } from '@/shared/domain/payment';
import {
  instalmentsForSelectedPeriodSelector,
  openInstallmentsSelector,
  overdueInstallmentsSelector,
} from '@/state/customer/purchaseSelectors';
import type { RootState } from '@/state/rootState';
import { findPaymentUnderWay } from './findPaymentUnderWay';
import type { EarlyPayment, PaymentSubject } from './types';

/** Whether any payment is under way. Until it has ended, no other can start. */
export const payNowLoadingSelector = (state: RootState) => paymentUnderWaySelector(state) !== undefined;

export const paymentUnderWaySelector = (state: RootState) => findPaymentUnderWay(state.spend);

/**
 * The payment that the sheet of a subject shows: the subject's own, under way or ended. If it has none, the sheet shows
 * a payment with an unknown outcome that was made for another subject and may have paid the same purchase.
 */
export const payNow3dsChallengeResultSelector = (
  { spend: { payNowPayments, transactionDetails } }: RootState,
  subject: PaymentSubject,
) => {
  const purchase = transactionDetails?.transaction;
  const ledgerId = purchase?.gpsTransactionId === subject ? purchase.customerLedgerId : undefined;
  const mayHavePaid = ({ outcome, customerLedgerIds }: EarlyPayment) =>
    outcome?.isUnknown && (!ledgerId || !customerLedgerIds || customerLedgerIds.includes(ledgerId));
  return payNowPayments[subject] ?? Object.values(payNowPayments).find(mayHavePaid);
};

/** Payments that may have taken money, and whose outcome the customer hasn't seen yet. */
export const unsettledPaymentsSelector = ({ spend: { payNowPayments, payNowTold } }: RootState) =>
  Object.values(payNowPayments).filter(
    ({ subject, outcome }) => subject !== payNowTold && (!outcome || outcome.isUnknown),
  );

export const payNow3dsChallengeSelector = (state: RootState) => state.spend.payNow3dsChallenge;

export const payNowSheetSelector = (state: RootState) => state.spend.payNowSheet;

/** Whether a payment sheet is open and tells how a payment ended. */
export const isOutcomeOpenSelector = (state: RootState) => {
  const sheet = payNowSheetSelector(state);
  return sheet !== undefined && payNow3dsChallengeResultSelector(state, sheet)?.outcome !== undefined;
};

export const payNowCodeRefusedSelector = (state: RootState) => state.spend.isPayNowCodeRefused;

export const payNowModalOpenedSelector = (state: RootState) => state.spend.payNowModalOpened;

export const payNowOptionSelectedSelector = (state: RootState) => state.spend.payNowOptionSelected;

/** How many instalments of each purchase are paid with this option. */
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
