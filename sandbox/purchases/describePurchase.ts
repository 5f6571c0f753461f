import type { Instalment as SentInstalment, Transaction } from '../../shared/domain/customerRecords.ts';
import type { PaymentStatusID, PaymentType } from '../../shared/domain/payment.ts';
import type { TransactionStatus } from '../../shared/domain/purchase.ts';
import { sum, toMajor } from '../money.ts';
import type { Time } from '../time.ts';
import {
  collectedAt,
  type Instalment,
  isMissed,
  isPaidInOne,
  leftOf,
  openInstalments,
  owing,
  type Purchase,
} from './purchase.ts';

const PAYMENT_TYPE: Record<TransactionStatus, PaymentType> = {
  OPEN: 1,
  COMPLETE: 2,
  PARTIAL_REFUNDED: 3,
  COMPLETE_PARTIAL_REFUNDED: 3,
  REFUNDED: 4,
};

const OPEN: PaymentStatusID = 1;
const PAID: PaymentStatusID = 2;
const REFUNDED: PaymentStatusID = 3;
const CANCELLED: PaymentStatusID = 4;

export function statusOf(purchase: Purchase): TransactionStatus {
  const refunded = sum(purchase.refunds.map(({ amount }) => amount));
  const isClosed = owing(purchase) === 0;
  if (refunded === 0) return isClosed ? 'COMPLETE' : 'OPEN';
  if (refunded >= purchase.amount - purchase.credit) return 'REFUNDED';
  return isClosed ? 'COMPLETE_PARTIAL_REFUNDED' : 'PARTIAL_REFUNDED';
}

/** The purchase as the app gets it. */
export function describePurchase(purchase: Purchase, now: Time): Transaction {
  const { currency, refunds } = purchase;
  const status = statusOf(purchase);
  const open = openInstalments(purchase);
  const [next] = open;
  const notMissed = open.find((instalment) => !isMissed(instalment, now));
  return {
    gpsTransactionId: purchase.id,
    issuerPurchaseId: `VP${purchase.id}`,
    customerLedgerId: purchase.ledgerId,
    displayName: purchase.retailerName,
    amount: toMajor(purchase.amount),
    currency,
    fee: toMajor(purchase.fee),
    status,
    purchaseType: isPaidInOne(purchase.product) ? 'VARBO_NOW' : 'BNPL',
    paymentType: PAYMENT_TYPE[status],
    owingAmount: toMajor(owing(purchase)),
    balance: toMajor(sum(purchase.instalments.map(({ paid }) => paid))),
    credit: toMajor(purchase.credit),
    nextDueAmount: next && toMajor(leftOf(next)),
    dueDate: next?.dueAt,
    transactionDate: purchase.madeAt,
    createdDate: purchase.madeAt,
    ...(refunds.length > 0 && {
      returnAmount: toMajor(sum(refunds.map(({ amount }) => amount))),
      refundToBankAmount: toMajor(sum(refunds.map(({ toBank }) => toBank))),
      returnDetails: refunds.map(({ amount, at }) => ({
        amount: toMajor(amount),
        currency,
        transactionDate: at,
      })),
    }),
    paymentSchedule: purchase.instalments.map((instalment, index) => ({
      ...describeInstalment(instalment, now, status),
      paymentScheduleId: `${purchase.id}-${index + 1}`,
      scheduleNumber: index + 1,
      nextPayment: instalment === notMissed,
      skipAutoDeduct: !purchase.collectedSince,
      currency,
      customerLedgerId: purchase.ledgerId,
    })),
  };
}

function describeInstalment(instalment: Instalment, now: Time, status: TransactionStatus) {
  const { amount, paid, paidAt, dueAt, firstDueAt } = instalment;
  return {
    paymentStatusId: paymentStatusOf(instalment, status),
    scheduleAmount: toMajor(leftOf(instalment) || amount),
    originalInstalmentAmount: toMajor(amount),
    originalPaymentAmount: toMajor(paid || amount),
    paymentDate: dueAt,
    origPaymentDate: firstDueAt,
    paymentReceivedDate: paidAt,
    missedPayment: isMissed(instalment, now),
    latePayment: paidAt !== undefined && paidAt > collectedAt(instalment),
  } satisfies Partial<SentInstalment>;
}

function paymentStatusOf(instalment: Instalment, status: TransactionStatus): PaymentStatusID {
  if (leftOf(instalment) > 0) return OPEN;
  if (status === 'REFUNDED') return REFUNDED;
  return instalment.paidAt ? PAID : CANCELLED;
}
