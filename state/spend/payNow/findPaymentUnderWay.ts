import type { EarlyPayment, PayNowState } from './types';

/** The one that has been started and hasn't ended. */
export const findPaymentUnderWay = ({
  payNowPayments,
}: Pick<PayNowState, 'payNowPayments'>): EarlyPayment | undefined =>
  Object.values(payNowPayments).find(({ outcome }) => !outcome);
