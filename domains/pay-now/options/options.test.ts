import type { Instalment } from '@/shared/domain/customerRecords';
import { PaymentStatusID } from '@/shared/domain/payment';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { automaticOption, multipleOptions } from './multipleOptions';
import type { PayOption } from './PayOption';
import { singleOptions } from './singleOptions';

const PAID = { paymentStatusId: PaymentStatusID.PAID, paymentReceivedDate: '2026-03-02' };
const NEXT = { nextPayment: true };
const missed = (scheduleAmount: number) => ({ missedPayment: true, scheduleAmount });

const purchase = (owingAmount: number, ...payments: Partial<Instalment>[]) =>
  makeTransaction({ owingAmount, paymentSchedule: payments.map(makeInstalment) });

const describe = (options: PayOption[]) =>
  options.map(({ text, amount }) => `${text.id?.split('.').at(-1)} ${amount ?? ''}`.trim());

test.each([
  [purchase(75, PAID, NEXT, {}, {}), ['payFullbalance 75', 'payNextInstalment 25']],
  [purchase(25, PAID, PAID, PAID, NEXT), ['finalPayment 25']],
  [purchase(0, PAID, PAID, PAID, PAID), []],
  [
    purchase(50, PAID, PAID, missed(1), NEXT),
    ['payFullbalance 50', 'payNextInstalment 1', 'makeACustomPayment'],
  ],
  [purchase(50, PAID, PAID, missed(0.99), NEXT), ['payFullbalance 50', 'payNextInstalment 0.99']],
  [purchase(1, PAID, PAID, PAID, missed(1)), ['finalPayment 1']],
  // A refund has left an instalment of 0.00 open.
  [purchase(50, PAID, { ...NEXT, scheduleAmount: 0 }, {}, {}), ['payFullbalance 50', 'payNextInstalment 25']],
  // Three quarters of £33.30 are left.
  [
    purchase(24.975, PAID, { ...NEXT, scheduleAmount: 8.325 }),
    ['payFullbalance 24.98', 'payNextInstalment 8.33'],
  ],
])('a customer can pay one instalment or all and, after a missed one, any part', (given, expected) => {
  expect(describe(singleOptions(given, true))).toEqual(expected);
  expect(describe(singleOptions(given, false))).not.toContain('makeACustomPayment');
});

test.each([
  { overdue: 0, ofPeriod: 0, all: 0, rows: [], chosen: undefined },
  { overdue: 0, ofPeriod: 0, all: 90, rows: ['PAY_ALL_OUTSTANDING'], chosen: 'PAY_ALL_OUTSTANDING' },
  { overdue: 90, ofPeriod: 90, all: 90, rows: ['PAY_ALL_OUTSTANDING'], chosen: 'PAY_ALL_OUTSTANDING' },
  { overdue: 20, ofPeriod: 20, all: 90, rows: ['PAY_OVERDUE', 'PAY_ALL_OUTSTANDING'], chosen: undefined },
  {
    overdue: 20,
    ofPeriod: 50,
    all: 90,
    rows: ['PAY_OVERDUE', 'PAY_SELECTED_PERIOD', 'PAY_ALL_OUTSTANDING'],
    chosen: undefined,
  },
  {
    overdue: 20,
    ofPeriod: 90,
    all: 90,
    rows: ['PAY_OVERDUE', 'PAY_ALL_OUTSTANDING'],
    chosen: 'PAY_ALL_OUTSTANDING',
  },
])(
  'if $all is owed for several purchases, $overdue overdue and $ofPeriod in the period, the options are $rows',
  ({ overdue, ofPeriod, all, rows, chosen }) => {
    const totals = {
      overdueTotalDueNumber: overdue,
      selectedPeriodTotalDueNumber: ofPeriod,
      allTotalDueNumber: all,
    };
    expect(multipleOptions(totals).map(({ option }) => option)).toEqual(rows);
    expect(automaticOption(totals)).toBe(chosen);
  },
);
