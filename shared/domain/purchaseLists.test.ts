import { setDeviceTimeZone } from '@/testing/deviceTimeZone';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { CountryCode } from './country';
import {
  getCalendarFirstInstalmentDateForMonth,
  getDisplayedTransactions,
  getEarliestInstalmentDate,
  getInstalmentsTotalDueAmount,
  getInstalmentsWithoutOverdue,
  getLatestInstalmentDate,
  getTotalDue,
  getTransactionDateWithTimeZone,
  insertDecline,
  sortInstalmentsByDateDesc,
  splitOpenTransactionsByInstalmentDate,
  splitTransactionsByDay,
} from './purchaseLists';

const { GB, US } = CountryCode;

beforeAll(() => {
  setDeviceTimeZone('Europe/London');
  jest.useFakeTimers({ now: new Date('2024-03-10T12:00:00Z') });
});
afterAll(() => jest.useRealTimers());

const boughtAt = (gpsTransactionId: string, transactionDate: string) =>
  makeTransaction({ gpsTransactionId, transactionDate });

test.each([
  ['Europe/London', GB, '2024-03-05T10:00:00Z', 'Tuesday, 5 Mar'],
  ['Europe/London', GB, '2023-07-01T23:30:00Z', 'Sunday, 2 Jul, 2023'],
  ['Europe/London', US, '2024-03-05T02:30:00Z', 'Monday, 4 Mar EST'],
  ['America/New_York', US, '2023-03-05T12:00:00Z', 'Sunday, 5 Mar, 2023 EST'],
  // In New York the old year has a few hours left.
  ['America/New_York', US, '2024-01-01T02:00:00Z', 'Sunday, 31 Dec, 2023 EST'],
])('in %s, country %s, a purchase at %s is under "%s"', (timeZone, country, madeAt, heading) => {
  setDeviceTimeZone(timeZone);
  expect(getTransactionDateWithTimeZone(madeAt, country)).toBe(heading);
  setDeviceTimeZone('Europe/London');
});

test('purchases are grouped by day, in the order in which the days first appear', () => {
  const purchases = [
    boughtAt('a', '2024-03-05T18:00:00Z'),
    boughtAt('b', '2024-03-04T12:00:00Z'),
    boughtAt('c', '2024-03-05T09:00:00Z'),
  ];
  const days = splitTransactionsByDay(purchases, GB);
  expect(days.map(({ key, data }) => [key, data.map((each) => each.gpsTransactionId)])).toEqual([
    ['Tuesday, 5 Mar', ['a', 'c']],
    ['Monday, 4 Mar', ['b']],
  ]);
});

test('open purchases stand under the day of their next payment, the earliest first', () => {
  const missed = makeInstalment({ scheduleNumber: 2, paymentDate: '2024-03-01', missedPayment: true });
  const purchases = [
    makeTransaction({
      gpsTransactionId: 'late',
      paymentSchedule: [
        { ...missed, nextPayment: true },
        makeInstalment({ scheduleNumber: 4, paymentDate: '2024-04-20T00:00:00Z' }),
      ],
    }),
    makeTransaction({
      gpsTransactionId: 'soon',
      paymentSchedule: [makeInstalment({ nextPayment: true, paymentDate: '2024-03-12T00:00:00Z' })],
    }),
    makeTransaction({ gpsTransactionId: 'all missed', paymentSchedule: [missed] }),
  ];
  const days = splitTransactionsByDay(purchases, GB, { sortByInstalmentDate: true });
  expect(days.map(({ key, data }) => [key, data[0]?.gpsTransactionId])).toEqual([
    ['Friday, 1 Mar', 'all missed'],
    ['Tuesday, 12 Mar', 'soon'],
    ['Saturday, 20 Apr', 'late'],
  ]);
  expect(purchases[0]?.gpsTransactionId).toBe('all missed');
});

test.each([
  ['2024-03-05T12:00:00Z', 1],
  ['2024-03-05T20:00:00Z', 0],
  ['2024-03-05T01:00:00Z', 2],
])('a purchase declined at %s is inserted at index %d of its day', (purchaseDate, place) => {
  const day: { transactionDate?: string; purchaseDate?: string }[] = [
    boughtAt('a', '2024-03-05T18:00:00Z'),
    boughtAt('b', '2024-03-05T09:00:00Z'),
  ];
  const decline = { purchaseDate };
  insertDecline(day, decline);
  expect(day.indexOf(decline)).toBe(place);
});

test('each tab shows its purchases', () => {
  const open = boughtAt('open', '2024-03-05');
  const overdue = makeTransaction({ paymentSchedule: [makeInstalment({ missedPayment: true })] });
  const history = { openTransaction: [open, overdue], allTransactions: [open, overdue, open] };
  expect(getDisplayedTransactions('Upcoming', history)).toEqual([open, overdue]);
  expect(getDisplayedTransactions('Overdue', history)).toEqual([overdue]);
  expect(getDisplayedTransactions(undefined, history)).toEqual([open, overdue, open]);
  expect(getDisplayedTransactions('All', undefined)).toEqual([]);
});

describe('what falls due', () => {
  const purchases = [
    makeTransaction({
      gpsTransactionId: 'shoes',
      displayName: 'Shoe Shop',
      amount: 40,
      paymentSchedule: [
        makeInstalment({ paymentDate: '2024-03-01T03:00:00Z', scheduleAmount: 10, paymentStatusId: 2 }),
        makeInstalment({ paymentDate: '2024-04-01T03:00:00Z', scheduleAmount: 10.1 }),
        makeInstalment({ paymentDate: '2025-04-01T03:00:00Z', scheduleAmount: 10 }),
      ],
    }),
    makeTransaction({
      gpsTransactionId: 'books',
      paymentSchedule: [
        makeInstalment({ paymentDate: '2024-04-01T03:00:00Z', scheduleAmount: 20.2 }),
        makeInstalment({ paymentDate: '2024-03-05T03:00:00Z', scheduleAmount: 5, missedPayment: true }),
      ],
    }),
  ];
  const sections = splitOpenTransactionsByInstalmentDate(purchases, GB);

  test('stands under its day with the purchase it belongs to', () => {
    expect(sections.map(({ key, data }) => [key, data.map((each) => each.transactionId)])).toEqual([
      ['2024-03-05', ['books']],
      ['2024-04-01', ['shoes', 'books']],
      ['2025-04-01', ['shoes']],
    ]);
    expect(sections[1]?.data[0]).toMatchObject({ displayName: 'Shoe Shop', originalPurchaseAmount: 40 });
  });

  test('is listed under its day in New York for US customers', () => {
    const keys = splitOpenTransactionsByInstalmentDate(purchases, US).map(({ key }) => key);
    expect(keys).toEqual(['2024-03-04', '2024-03-31', '2025-03-31']);
  });

  test('is added up exactly', () => {
    expect(getInstalmentsTotalDueAmount(sections)).toBe(45.3);
    expect(getTotalDue(purchases.flatMap(({ paymentSchedule }) => paymentSchedule))).toBe(45.3);
    expect(getInstalmentsTotalDueAmount(undefined)).toBe(0);
  });

  test('has a first and a last day, and can be sorted and searched by day', () => {
    expect(getEarliestInstalmentDate(sections)).toEqual(new Date(2024, 2, 5));
    expect(getLatestInstalmentDate(sections)).toEqual(new Date(2025, 3, 1));
    expect(getLatestInstalmentDate([])).toEqual(new Date());
    expect(getInstalmentsWithoutOverdue(sections).map(({ key }) => key)).toEqual([
      '2024-04-01',
      '2025-04-01',
    ]);
    expect(sortInstalmentsByDateDesc([...sections])[0]?.key).toBe('2024-03-05');
    expect(getCalendarFirstInstalmentDateForMonth(sections, '2025-04-30')).toBe('2025-04-01');
    expect(getCalendarFirstInstalmentDateForMonth(sections, '2024-05-01')).toBe('2024-05-01');
  });
});
