import type { EarlyPayment, PayNowState } from './types';

/** The payment that has been started and hasn't ended. There is never more than one. */
export const findPaymentUnderWay = ({
  payNowPayments,
}: Pick<PayNowState, 'payNowPayments'>): EarlyPayment | undefined =>
  Object.values(payNowPayments).find(({ outcome }) => !outcome);
