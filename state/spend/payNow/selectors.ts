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

/** A payment is under way, of whatever it is: until it has ended, no other can start. */
export const payNowLoadingSelector = (state: RootState) => paymentUnderWaySelector(state) !== undefined;

export const paymentUnderWaySelector = (state: RootState) => findPaymentUnderWay(state.spend);

/**
 * What the sheet of a subject has to tell: the payment that is under way, or how the last one ended. Else one that may
 * have paid the same purchase, or one of several, and of which nobody knows.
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

/** Those that may have taken money, and of which the customer has yet to hear. */
export const unsettledPaymentsSelector = ({ spend: { payNowPayments, payNowTold } }: RootState) =>
  Object.values(payNowPayments).filter(
    ({ subject, outcome }) => subject !== payNowTold && (!outcome || outcome.isUnknown),
  );

export const payNow3dsChallengeSelector = (state: RootState) => state.spend.payNow3dsChallenge;

export const payNowSheetSelector = (state: RootState) => state.spend.payNowSheet;

export const payNowCodeRefusedSelector = (state: RootState) => state.spend.isPayNowCodeRefused;

export const payNowModalOpenedSelector = (state: RootState) => state.spend.payNowModalOpened;

export const payNowOptionSelectedSelector = (state: RootState) => state.spend.payNowOptionSelected;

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
