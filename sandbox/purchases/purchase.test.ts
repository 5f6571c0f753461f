import { describePurchase } from './describePurchase.ts';
import { buy, canSnooze, collect, leftOf, owing, type Purchase, pay, refund, snooze } from './purchase.ts';

const MADE = '2031-03-03T14:00:00.000Z';
const NEVER = '2040-01-01T00:00:00.000Z';

const purchaseOf = (amount: number, more: Partial<Purchase> = {}): Purchase =>
  buy({
    id: '1',
    ledgerId: 'L1',
    amount,
    credit: 0,
    fee: 0,
    currency: 'GBP',
    product: 'payIn4Over6w25dwn',
    madeAt: MADE,
    collectedSince: MADE,
    ...more,
  });

const amounts = ({ instalments }: Purchase) => instalments.map(({ amount }) => amount);

test.each([
  ['a quarter first', {}, 10_001, [2_500, 2_500, 2_500, 2_501]],
  ['a half first', { product: 'payIn4Over6w50dwn' as const }, 9_999, [5_000, 1_666, 1_666, 1_667]],
  ['all at once', { product: 'payInOne' as const }, 1_999, [1_999]],
  ['rewards taken off', { credit: 501 }, 2_000, [375, 374, 374, 376]],
])('instalments add up to the price to the penny: %s', (_, more, price, expected) => {
  expect(amounts(purchaseOf(price, more))).toEqual(expected);
});

test('instalments are collected on their days, and missed once the bank refuses', () => {
  const purchase = collect(purchaseOf(10_000), MADE, '2031-04-01T00:00:00.000Z');
  const { paymentSchedule, status, owingAmount, nextDueAmount } = describePurchase(
    purchase,
    '2031-04-15T00:00:00.000Z',
  );
  expect(
    paymentSchedule.map((each) => [
      each.paymentDate,
      each.paymentStatusId,
      each.missedPayment,
      each.nextPayment,
    ]),
  ).toEqual([
    [MADE, 2, false, false],
    ['2031-03-17T12:00:00.000Z', 2, false, false],
    ['2031-03-31T12:00:00.000Z', 2, false, false],
    ['2031-04-14T12:00:00.000Z', 1, true, false],
  ]);
  expect({ status, owingAmount, nextDueAmount }).toEqual({
    status: 'OPEN',
    owingAmount: 25,
    nextDueAmount: 25,
  });
});

test('a payment goes to the earliest open instalments, whatever its size', () => {
  const purchase = pay(purchaseOf(10_000), 3_000, NEVER);
  expect(purchase.instalments.map(leftOf)).toEqual([0, 0, 2_000, 2_500]);
  expect(owing(pay(purchase, 4_500, NEVER))).toBe(0);
});

test.each([
  ['less than is owed', 3_000, 'PARTIAL_REFUNDED', 45, 0, [2, 1, 1, 4]],
  ['more than is owed', 8_000, 'COMPLETE_PARTIAL_REFUNDED', 0, 5, [2, 4, 4, 4]],
  ['the whole price', 10_000, 'REFUNDED', 0, 25, [3, 3, 3, 3]],
])(
  'a refund of %s comes off the last instalments first',
  (_, amount, status, owingAmount, refundToBankAmount, instalments) => {
    const refunded = describePurchase(refund(purchaseOf(10_000), amount, MADE), MADE);
    expect(refunded).toMatchObject({ status, owingAmount, refundToBankAmount });
    expect(refunded.paymentSchedule.map(({ paymentStatusId }) => paymentStatusId)).toEqual(instalments);
  },
);

test('a snooze moves open instalments by four days, once', () => {
  const purchase = purchaseOf(10_000);
  expect(canSnooze(purchase, MADE)).toBe(true);
  const due = ({ instalments }: Purchase) => instalments.map(({ dueAt }) => dueAt.slice(5, 10));
  expect(due(snooze(purchase, false))).toEqual(['03-03', '03-21', '03-31', '04-14']);
  expect(due(snooze(purchase, true))).toEqual(['03-03', '03-21', '04-04', '04-18']);
  expect(canSnooze(snooze(purchase, false), MADE)).toBe(false);
  expect(canSnooze(purchase, '2031-03-17T08:00:00.000Z')).toBe(false);
});
