import { setDeviceTimeZone } from '@/testing/deviceTimeZone';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import type { Instalment, Transaction } from './customerRecords';
import { PaymentStatusID, PaymentType } from './payment';
import { PurchaseType, TransactionStatus } from './purchase';
import {
  getTransactionProductName,
  getTransactionProgressValue,
  getTransactionState,
  TransactionHelper,
} from './transactionState';

beforeAll(() => {
  setDeviceTimeZone('Europe/London');
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00Z') });
});
afterAll(() => jest.useRealTimers());

const paid = { paymentStatusId: PaymentStatusID.PAID, paymentReceivedDate: '2026-02-24T09:00:00Z' };

/** Four instalments, the first one paid. `changes[0]` overrides fields of the first instalment, and so on. */
function purchase(changes: Partial<Instalment>[] = [], fields: Partial<Transaction> = {}) {
  const plan: Partial<Instalment>[] = [
    { paymentDate: '2026-02-24T09:00:00Z', ...paid },
    { paymentDate: '2026-03-12T09:00:00Z', nextPayment: true },
    { paymentDate: '2026-03-26T09:00:00Z' },
    { paymentDate: '2026-04-09T09:00:00Z' },
  ];
  const paymentSchedule = plan.map((instalment, index) =>
    makeInstalment({ scheduleNumber: index + 1, ...instalment, ...changes[index] }),
  );
  return makeTransaction({ paymentSchedule, ...fields });
}

test('a purchase that runs as planned can be paid and snoozed', () => {
  expect(getTransactionState(purchase())).toMatchObject({
    canMakePayment: true,
    canSnooze: true,
    hasMissedPayment: false,
    overdueAmount: 0,
    isLastPayment: false,
    autoBillingDisabled: false,
    nextDueAmount: 25,
    daysToNextInstallment: 2,
    daysToLastMissedPayment: null,
    nextSnoozeDate: new Date('2026-03-16T09:00:00Z'),
    lastSnoozeDate: new Date('2026-04-13T09:00:00Z'),
  });
});

const moved = { origPaymentDate: '2026-03-08T09:00:00Z' };
test.each<[string, Partial<Instalment>[]]>([
  ['its first instalment is open', [{ paymentStatusId: PaymentStatusID.OPEN }]],
  ['an instalment was snoozed before', [{}, moved]],
  ['every open instalment was moved', [{}, moved, moved, moved]],
  ['an instalment is cancelled', [{}, {}, { paymentStatusId: PaymentStatusID.CANCELLED }]],
  ['an instalment is missed', [{}, { missedPayment: true }]],
  ['a payment is due today', [{}, { paymentDate: '2026-03-10T23:30:00Z' }]],
  ['everything is paid', [paid, paid, paid, paid]],
])('a purchase can’t be snoozed when %s', (_, changes) => {
  expect(getTransactionState(purchase(changes)).canSnooze).toBe(false);
});

test('the last date after a snooze is four days after the last open instalment', () => {
  const refunded = { paymentStatusId: PaymentStatusID.CANCELLED };
  const { lastSnoozeDate } = getTransactionState(purchase([{}, {}, {}, refunded]));
  // Summer time begins in between, so the same hour is an hour earlier in UTC.
  expect(lastSnoozeDate).toEqual(new Date('2026-03-30T08:00:00Z'));
});

test('missed payments are noticed and added up exactly', () => {
  const missed = { missedPayment: true, scheduleAmount: 10.1 };
  const state = getTransactionState(
    purchase([
      {},
      { ...missed, paymentDate: '2026-03-01' },
      { ...missed, paymentDate: '2026-03-09', scheduleAmount: 20.2 },
    ]),
  );
  expect(state).toMatchObject({ hasMissedPayment: true, overdueAmount: 30.3, daysToLastMissedPayment: -1 });
});

test('the next payment is the last one once three have been received', () => {
  expect(getTransactionState(purchase([paid, paid, paid])).isLastPayment).toBe(true);
  const notReceived = { ...paid, paymentReceivedDate: undefined };
  expect(getTransactionState(purchase([paid, notReceived, paid])).isLastPayment).toBe(false);
});

test('without a schedule the purchase itself says what is due', () => {
  const state = getTransactionState(makeTransaction({ paymentSchedule: [], nextDueAmount: 12 }));
  expect(state).toMatchObject({ nextDueAmount: 12, nextDueCurrency: 'GBP', autoBillingDisabled: true });
  expect(state.daysToNextInstallment).toBeNull();
  expect(getTransactionState(undefined)).toEqual({});
});

test.each([
  [TransactionStatus.OPEN, PaymentType.ON_GOING, true, false],
  [TransactionStatus.PARTIAL_REFUNDED, PaymentType.PARTIAL_REFUNDED, true, true],
  [TransactionStatus.COMPLETE, PaymentType.COMPLETED, false, false],
  [TransactionStatus.REFUND, PaymentType.ON_GOING, false, true],
])(
  'a purchase with status %s and payment type %d can be paid: %s, is refunded: %s',
  (status, paymentType, canMakePayment, transactionRefunded) => {
    const state = getTransactionState(purchase([], { status, paymentType }));
    expect(state).toMatchObject({ canMakePayment, transactionRefunded });
  },
);

test.each([
  [PurchaseType.BNPL, '2026-04-07', 'PAY_OVER_6_WEEKS'],
  [PurchaseType.BNPL, '2026-04-25', 'PAY_OVER_6_WEEKS'],
  [PurchaseType.BNPL, '2026-04-26', 'PAY_OVER_3_MONTHS'],
  [PurchaseType.VARBO_NOW, '2026-05-27', 'PAY_NOW'],
])('a %s purchase that runs from 24 February to %s is called %s', (purchaseType, paymentDate, name) => {
  const plan = purchase([{ paymentDate: '2026-02-24' }, {}, {}, { paymentDate }], { purchaseType });
  expect(getTransactionProductName(plan)).toBe(name);
});

test('progress grows by a quarter with each payment that was received', () => {
  expect(getTransactionProgressValue(purchase())).toBe(0.25);
  expect(getTransactionProgressValue(purchase([], { purchaseType: PurchaseType.VARBO_NOW }))).toBe(1);
});

test('`TransactionHelper` answers questions about its purchase', () => {
  const helper = new TransactionHelper(
    purchase([{}, { missedPayment: true }], { balance: 25, owingAmount: 0 }),
  );
  expect(helper.hasMissedPayments()).toBe(true);
  expect(helper.getOverdueAmount()).toBe(25);
  expect(helper.isClosed()).toBe(true);
  expect(helper.isVarboNow()).toBe(false);
  expect(`${helper.getAmountPaid()} ${helper.getCurrency()}`).toBe('25 GBP');
});
