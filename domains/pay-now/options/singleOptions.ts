import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentOptions } from '@/shared/domain/payment';
import { getTransactionState } from '@/shared/domain/transactionState';
import { optionMessages as messages } from '../messages';
import { LEAST_PARTIAL_PAYMENT } from '../partialPayment';
import type { PayOption } from './PayOption';

/** How one purchase can be paid. In part only where a payment was missed. */
export function singleOptions(transaction: Transaction, canPayInPart: boolean): PayOption[] {
  const { owingAmount } = transaction;
  const { nextDueAmount, isLastPayment, overdueAmount } = getTransactionState(transaction);
  if (!owingAmount) return [];

  const all = {
    option: PaymentOptions.PayAllNow,
    text: messages.payFullbalance,
    amount: owingAmount,
    testID: 'pay-now-option-button',
  };
  const next = {
    option: PaymentOptions.PayNextInstalment,
    text: isLastPayment ? messages.finalPayment : messages.payNextInstalment,
    amount: nextDueAmount ?? 0,
    testID: 'pay-next-instalment-option-button',
  };
  const part = {
    option: PaymentOptions.CustomPayment,
    text: messages.makeACustomPayment,
    testID: 'custom-payment-option-button',
  };
  const isWorthParting =
    overdueAmount > LEAST_PARTIAL_PAYMENT || (overdueAmount === LEAST_PARTIAL_PAYMENT && !isLastPayment);
  return [
    ...(nextDueAmount === owingAmount ? [] : [all]),
    next,
    ...(canPayInPart && isWorthParting ? [part] : []),
  ];
}
