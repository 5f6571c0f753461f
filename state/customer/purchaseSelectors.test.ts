import type { Instalment, Transaction } from '@/shared/domain/customerRecords';
import { CalendarViewType } from '@/shared/domain/payment';
import type { RootState } from '@/state/rootState';
import type { PendingPurchaseChallenge } from '@/state/spend/approvals/types';
import type { DeclinedPurchase } from '@/state/spend/purchasesList/types';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import type { SpendState } from '@/state/spend/types';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { stateWith } from '@/testing/startSagas';
import {
  allTransactionsHistoryByDaySelector,
  customerLastClosedPurchaseSelector,
  customerNextTransactionPaymentSelector,
  instalmentsForSelectedPeriodSelector,
  instalmentsTotalDueNumberSelector,
  overdueInstallmentsTotalDueSelector,
  selectedPeriodInstalmentsSelector,
  selectedPeriodInstalmentsTotalDueSelector,
  totalAmountForSpecifiedDate,
  totalOutstandingBalanceSelector,
} from './purchaseSelectors';

describe('purchases by day', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-04T10:00:00') }));
  afterEach(() => jest.useRealTimers());

  const noon = makeTransaction({ gpsTransactionId: 'noon', transactionDate: '2026-03-02T12:00:00' });
  const nine = makeTransaction({ gpsTransactionId: 'nine', transactionDate: '2026-03-02T09:00:00' });
  const decline = (transactionId: string, purchaseDate: string): DeclinedPurchase => ({
    transactionId,
    purchaseDate,
    transactionAmount: 10,
    transactionCurrency: 'GBP',
    retailerName: 'Corner Shop',
    declineReason: 'MDR0005',
  });
  const challenge: PendingPurchaseChallenge = {
    secure3DActionId: 'challenge',
    merchantName: 'Corner Shop',
    transactionAmount: '10.00',
    transactionCurrency: 'GBP',
  };
  const spend = {
    declinedTransactions: [
      decline('ten', '2026-03-02T10:00:00'),
      decline('tuesday', '2026-03-03T10:00:00'),
      decline('sunday', '2026-03-01T10:00:00'),
    ],
    purchaseChallenges: [challenge],
  };

  function listed(
    allTransactions: Transaction[],
    given: Partial<SpendState>,
    transactionsHaveNextPage = false,
  ) {
    const purchasesList = { allTransactions, transactionsHaveNextPage, lastPage: 1, responseHash: '' };
    const state = stateWith({ customer: { purchasesList }, spend: given });
    return allTransactionsHistoryByDaySelector(state).map(({ key, data }) => [
      key,
      ...data.map((entry) => {
        if ('gpsTransactionId' in entry) return entry.gpsTransactionId;
        return 'transactionId' in entry ? entry.transactionId : entry.secure3DActionId;
      }),
    ]);
  }

  test('declined purchases are listed by their dates, and purchases to approve come first', () => {
    expect(listed([noon, nine], spend)).toEqual([
      ['Wednesday, 4 Mar', 'challenge'],
      ['Tuesday, 3 Mar', 'tuesday'],
      ['Monday, 2 Mar', 'noon', 'ten', 'nine'],
      ['Sunday, 1 Mar', 'sunday'],
    ]);
    expect(listed([noon, nine], spend, true).at(-1)).toEqual(['Monday, 2 Mar', 'noon', 'ten', 'nine']);
  });

  test('a filtered list has no declined purchases, but still those to approve', () => {
    const today = makeTransaction({ gpsTransactionId: 'today', transactionDate: '2026-03-04T09:00:00' });
    expect(listed([today], { ...spend, purchasesFilter: PurchaseFilter.OPEN })).toEqual([
      ['Wednesday, 4 Mar', 'challenge', 'today'],
    ]);
  });
});

test('the next payment is the one that is due first, the last closed purchase the newest one', () => {
  const due = (dueDate?: string) => makeTransaction({ gpsTransactionId: dueDate, dueDate });
  const [unknown, later, sooner] = [due(), due('2026-04-02'), due('2026-04-01')];
  const refunded = makeTransaction({ status: 'REFUNDED' });
  const state = withHistory({
    openTransaction: [unknown, later, sooner],
    allTransactions: [later, makeTransaction({ status: 'PARTIAL_REFUNDED' }), refunded, due()],
  });
  expect(customerNextTransactionPaymentSelector(state)).toBe(sooner);
  expect(customerLastClosedPurchaseSelector(state)).toBe(refunded);
});

describe('calendar', () => {
  // Monday 2 March 2026 begins a week.
  const due = (scheduleNumber: number, paymentDate: string, fields: Partial<Instalment> = {}) =>
    makeInstalment({ scheduleNumber, paymentDate, scheduleAmount: scheduleNumber * 10, ...fields });
  const second = due(2, '2026-02-16');
  const third = due(3, '2026-03-01T23:59:00');
  const fourth = due(4, '2026-03-08T23:59:00');
  const overdue = due(1, '2026-03-03', { missedPayment: true, customerLedgerId: 'ledger-2' });
  const paid = due(1, '2026-03-03', { paymentStatusId: 2 });
  const other = due(3, '2026-03-31', { customerLedgerId: 'ledger-3' });
  const purchases = [[paid, second, third, fourth], [overdue], [other]].map((paymentSchedule) =>
    makeTransaction({ paymentSchedule, owingAmount: 0.1 }),
  );
  const calendar = (spend: Partial<SpendState>) => withHistory({ openTransaction: purchases }, spend);

  // Paying settles the oldest open instalment first. So if only `third` is shown, it has the amount of `second`.
  const settling = (instalment: Instalment, { scheduleAmount }: Instalment) => ({
    ...instalment,
    scheduleAmount,
  });
  test.each<[string, Partial<SpendState>, Instalment[]]>([
    ['everything', { calendarViewType: CalendarViewType.ALL }, [second, third, fourth, other]],
    ['a day', { calendarViewType: 'daily', dailyViewSelectedDate: '2026-03-01' }, [settling(third, second)]],
    [
      'a week',
      { calendarViewType: 'weekly', weeklyViewSelectedDate: '2026-03-04' },
      [settling(fourth, second)],
    ],
    [
      'a month',
      { calendarViewType: 'monthly', monthlyViewSelectedDate: '2026-03-15' },
      [settling(third, second), settling(fourth, third), other],
    ],
  ])('shows what is due within %s', (_, spend, instalments) => {
    expect(instalmentsForSelectedPeriodSelector(calendar(spend))).toEqual(instalments);
  });

  test.each([
    ['2026-03-01', '2026-03-08', [settling(third, second), settling(fourth, third), overdue]],
    ['2026-03-08', '2026-03-01', [settling(third, second), settling(fourth, third), overdue]],
    ['2026-03-08', '', []],
  ])('a period from "%s" to "%s" includes both days, once both are chosen', (start, end, instalments) => {
    const state = calendar({ selectedPeriodStartDate: start, selectedPeriodEndDate: end });
    expect(selectedPeriodInstalmentsSelector(state)).toEqual(instalments);
  });

  test('totals are exact to the penny', () => {
    const state = calendar({ calendarViewType: 'daily', dailyViewSelectedDate: '2026-03-01' });
    expect(totalOutstandingBalanceSelector(state)).toBe('0.30');
    expect(overdueInstallmentsTotalDueSelector(state)).toBe('10.00');
    expect(selectedPeriodInstalmentsTotalDueSelector(state)).toBe('30.00');
    expect(instalmentsTotalDueNumberSelector(state)).toEqual({
      overdueTotalDueNumber: 10,
      selectedPeriodTotalDueNumber: 30,
      allTotalDueNumber: 0.3,
    });
    expect(totalAmountForSpecifiedDate('2026-03-03')(state)).toBe(10);
    expect(totalAmountForSpecifiedDate('2026-03-04')(state)).toBe(0);
  });

  test('without open purchases there is nothing to pay and no amount to show', () => {
    const state = stateWith();
    expect(totalOutstandingBalanceSelector(state)).toBe('0.00');
    expect(selectedPeriodInstalmentsTotalDueSelector(state)).toBe('0.00');
    expect(totalAmountForSpecifiedDate('2026-03-03')(state)).toBe(false);
  });
});

test('after a change elsewhere in the store, the selectors compute nothing again', () => {
  const state = withHistory({ openTransaction: [makeTransaction({ paymentSchedule: [makeInstalment()] })] });
  const changed = {
    ...state,
    customer: { ...state.customer, resetStorefront: true },
    spend: { ...state.spend },
  };
  for (const select of [
    allTransactionsHistoryByDaySelector,
    instalmentsForSelectedPeriodSelector,
    selectedPeriodInstalmentsSelector,
    instalmentsTotalDueNumberSelector,
  ]) {
    expect(select(changed)).toBe(select(state));
  }
});

function withHistory(
  transactionHistory: RootState['customer']['transactionHistory'],
  spend?: Partial<SpendState>,
) {
  return stateWith({ customer: { transactionHistory }, spend });
}
