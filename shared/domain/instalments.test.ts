import { setDeviceTimeZone } from '@/testing/deviceTimeZone';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { CountryCode } from './country';
import type { Instalment } from './customerRecords';
import {
  getDateToDisplayWithTimezone,
  getDisplayedAmount,
  getInstalmentsCustomerLedgersForPayNowMulti,
  getOpenInstallments,
  getOverdueTransactions,
  getPaymentColor,
  getPaymentColorName,
  paymentsAndPartialRefunds,
  updateSelectedInstalmentsWithPaymentAmount,
} from './instalments';
import { PaymentStatusID } from './payment';

const { OPEN, PAID, REFUND, CANCELLED } = PaymentStatusID;

beforeAll(() => {
  setDeviceTimeZone('Europe/London');
  jest.useFakeTimers({ now: new Date('2026-03-25T23:00:00Z') });
});
afterAll(() => jest.useRealTimers());

test.each<[Partial<Instalment>, string, string]>([
  [{ paymentStatusId: PAID, missedPayment: true }, 'red', '#FD4D68'],
  [{ paymentDate: '2026-03-22T00:00:00Z' }, 'blue', '#4B74E6'],
  [{ paymentDate: '2026-03-31T22:30:00Z' }, 'blue', '#4B74E6'],
  // Midnight in London, an hour earlier in UTC.
  [{ paymentDate: '2026-03-31T23:00:00Z' }, 'darkGrey', '#E4E4E4'],
  [{ paymentStatusId: PAID }, 'slate', '#151522'],
  [{ paymentStatusId: REFUND }, 'slate', '#151522'],
  [{ paymentStatusId: CANCELLED }, 'darkGrey', '#E4E4E4'],
])('an instalment with %j is %s', (fields, name, legacyColor) => {
  const instalment = makeInstalment(fields);
  expect(getPaymentColorName(instalment)).toBe(name);
  expect(getPaymentColor(instalment)).toBe(legacyColor);
});

test.each<[Partial<Instalment>, string]>([
  [{ paymentStatusId: PAID, originalPaymentAmount: 20 }, '£20.00'],
  [{ scheduleAmount: 30 }, '£30.00'],
  [{ scheduleAmount: 0, originalInstalmentAmount: 25 }, '£25.00'],
  [{ scheduleAmount: 30, currency: undefined }, '€30.00'],
])('an instalment with %j reads %s', (fields, text) => {
  expect(getDisplayedAmount(makeInstalment(fields), 'EUR')).toBe(text);
});

const next = { nextPayment: true };
test.each<[string, Partial<Instalment>, boolean, string]>([
  ['2026-03-25T23:30:00Z', next, false, '25 Mar'],
  ['2026-03-26T01:00:00Z', next, false, 'in 1 day'],
  // The clocks go forward on the 29th.
  ['2026-03-29T09:00:00Z', next, false, 'in 4 days'],
  ['2026-03-31T22:59:00Z', next, false, 'in 6 days'],
  ['2026-04-01T09:00:00Z', next, false, '01 Apr'],
  ['2026-03-29T09:00:00Z', next, true, '29 Mar'],
  ['2026-03-29T09:00:00Z', {}, false, '29 Mar'],
  ['2026-03-29T09:00:00Z', { ...next, paymentReceivedDate: '2026-03-20T09:00:00Z' }, false, '29 Mar'],
])('a payment due at %s with %j (purchase complete: %s) reads "%s"', (date, fields, isComplete, text) => {
  const instalment = makeInstalment({ paymentDate: date, ...fields });
  expect(getDateToDisplayWithTimezone(instalment, isComplete, date, CountryCode.GB)).toBe(text);
});

test('open instalments are found in every purchase, and one missed instalment makes its purchase overdue', () => {
  const open = makeInstalment();
  const missed = makeInstalment({ missedPayment: true });
  const first = makeTransaction({ paymentSchedule: [makeInstalment({ paymentStatusId: PAID }), open] });
  const second = makeTransaction({ paymentSchedule: [missed] });
  expect(getOpenInstallments([first, second])).toEqual([open, missed]);
  expect(getOpenInstallments(undefined)).toEqual([]);
  expect(getOverdueTransactions([first, second])).toEqual([second]);
});

test('chosen instalments get the amounts of the first open ones of their purchase, even of a partly paid one', () => {
  const [second, third, last] = [4, 25, 26].map((scheduleAmount, index) =>
    makeInstalment({ scheduleNumber: index + 2, scheduleAmount }),
  ) as [Instalment, Instalment, Instalment];
  const other = makeInstalment({ scheduleNumber: 2, scheduleAmount: 99, customerLedgerId: 'ledger-2' });
  const amounts = (selected: Instalment[], open = [other, second, third, last]) =>
    updateSelectedInstalmentsWithPaymentAmount(selected, open).map((each) => each.scheduleAmount);
  expect(amounts([third])).toEqual([4]);
  expect(amounts([other, third, last])).toEqual([99, 4, 25]);
  expect(amounts([second, third, last])).toEqual([4, 25, 26]);
  expect(amounts([last], [other, last])).toEqual([26]);
  expect(last.scheduleAmount).toBe(26);
});

test('a payment for several purchases says how many instalments of each it pays', () => {
  const instalments = ['a', 'b', 'a'].map((customerLedgerId) => makeInstalment({ customerLedgerId }));
  expect(getInstalmentsCustomerLedgersForPayNowMulti(instalments)).toEqual([
    { ledgerId: 'a', instalmentsToPay: 2 },
    { ledgerId: 'b', instalmentsToPay: 1 },
  ]);
  expect(getInstalmentsCustomerLedgersForPayNowMulti(undefined)).toBeUndefined();
});

test('refunds stand among the payments by their dates', () => {
  const paidLate = makeInstalment({ paymentDate: '2026-03-01', paymentReceivedDate: '2026-03-09T10:00:00Z' });
  const due = makeInstalment({ paymentDate: '2026-03-15', paymentStatusId: OPEN });
  const refund = { amount: 5, transactionDate: '2026-03-08T10:00:00Z' };
  const undated = { amount: 3, transactionDate: null as never };
  const entries = paymentsAndPartialRefunds([due, paidLate], [undated, refund]);
  expect(entries).toEqual([refund, paidLate, due, undated]);
});
