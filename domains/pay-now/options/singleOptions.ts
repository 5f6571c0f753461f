import type { Transaction } from '@/shared/domain/customerRecords';
import { getOpenInstallments } from '@/shared/domain/instalments';
import { sumAmounts } from '@/shared/domain/money';
import { PaymentOptions } from '@/shared/domain/payment';
import { getTransactionState } from '@/shared/domain/transactionState';
import { optionMessages as messages } from '../messages';
import { LEAST_PARTIAL_PAYMENT } from '../partialPayment';
import type { PayOption } from './PayOption';

/** How one purchase can be paid. In part only where a payment was missed. */
export function singleOptions(transaction: Transaction, canPayInPart: boolean): PayOption[] {
  const { nextDueAmount, isLastPayment, overdueAmount } = getTransactionState(transaction);
  // A refund may leave an open instalment of 0.00, which needs no payment.
  const withSum = getOpenInstallments([transaction]).find(({ scheduleAmount }) => scheduleAmount > 0);
  const due = sumAmounts([nextDueAmount || withSum?.scheduleAmount || 0]);
  const owed = sumAmounts([transaction.owingAmount ?? 0]);
  if (owed === 0) return [];

  const all = {
    option: PaymentOptions.PayAllNow,
    text: messages.payFullbalance,
    amount: owed,
    testID: 'pay-now-option-button',
  };
  const next = {
    option: PaymentOptions.PayNextInstalment,
    text: isLastPayment ? messages.finalPayment : messages.payNextInstalment,
    amount: due,
    testID: 'pay-next-instalment-option-button',
  };
  const part = {
    option: PaymentOptions.CustomPayment,
    text: messages.makeACustomPayment,
    testID: 'custom-payment-option-button',
  };
  const isWorthParting =
    overdueAmount > LEAST_PARTIAL_PAYMENT || (overdueAmount === LEAST_PARTIAL_PAYMENT && !isLastPayment);
  return [...(due === owed ? [] : [all]), next, ...(canPayInPart && isWorthParting ? [part] : [])];
}
