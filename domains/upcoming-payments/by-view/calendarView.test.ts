import { CountryCode } from '@/shared/domain/country';
import { CalendarViewType } from '@/shared/domain/payment';
import { splitOpenTransactionsByInstalmentDate } from '@/shared/domain/purchaseLists';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import {
  type CalendarView,
  daysInView,
  disabledArrows,
  marksOf,
  nextDate,
  previousDate,
} from './calendarView';
import { periodTitle } from './periodTitle';

const { ALL, DAILY, WEEKLY, MONTHLY } = CalendarViewType;
const { GB, IE, US } = CountryCode;

const dueOn = (...days: string[]) =>
  splitOpenTransactionsByInstalmentDate(
    [makeTransaction({ paymentSchedule: days.map((paymentDate) => makeInstalment({ paymentDate })) })],
    GB,
  );
const missed = { ...makeInstalment({ paymentDate: '2026-03-02', missedPayment: true }) };
const instalments = [
  ...splitOpenTransactionsByInstalmentDate([makeTransaction({ paymentSchedule: [missed] })], GB),
  ...dueOn('2026-03-13', '2026-03-29', '2026-04-20'),
];
const look = (viewType: CalendarViewType, selected: string, more?: Partial<CalendarView>): CalendarView => ({
  viewType,
  selected,
  today: '2026-03-10',
  instalments,
  ...more,
});

test.each<[CalendarViewType, string, CountryCode, string]>([
  [DAILY, '2026-03-13', IE, '13th March'],
  [DAILY, '2026-03-13', US, 'March 13th'],
  [WEEKLY, '2026-03-29', GB, '23rd - 29th Mar'],
  [WEEKLY, '2026-03-30', GB, '30th Mar - 5th Apr'],
  [WEEKLY, '2026-03-30', US, 'Mar 30th - Apr 5th'],
  [MONTHLY, '2026-04-20', US, 'April'],
  [ALL, '2026-03-13', US, '13th Mar - 20th Apr'],
])('the %s view of %s has this title in country %s: %s', (viewType, selected, country, title) => {
  expect(periodTitle(look(viewType, selected), country)).toBe(title);
});

test('when all that is left is due on one day, that day is the title', () => {
  expect(periodTitle(look(ALL, '2026-03-13', { instalments: dueOn('2026-03-13') }), GB)).toBe('13th March');
});

test.each<[CalendarViewType, string, previous: string, next: string, isFirst: boolean, isLast: boolean]>([
  [DAILY, '2026-03-13', '2026-03-12', '2026-03-14', true, false],
  // 29 March is a Sunday, the last day of its week.
  [WEEKLY, '2026-03-29', '2026-03-22', '2026-04-05', false, false],
  // Today is 10 March, and no view can be turned back any further.
  [MONTHLY, '2026-03-29', '2026-03-10', '2026-04-20', true, false],
  [MONTHLY, '2026-04-20', '2026-03-13', '2026-05-20', false, true],
  [ALL, '2026-03-13', '2026-03-10', '2026-04-01', true, false],
])('arrows turn the %s view of %s to %s or %s', (viewType, selected, previous, next, isFirst, isLast) => {
  const view = look(viewType, selected);
  expect([previousDate(view), nextDate(view)]).toEqual([previous, next]);
  expect(disabledArrows(view)).toEqual({ disablePreviousArrow: isFirst, disableNextArrow: isLast });
});

test.each<[CalendarViewType, string[], marked: [first: string, last: string]]>([
  [ALL, ['2026-03-02', '2026-03-13', '2026-03-29', '2026-04-20'], ['2026-03-29', '2026-04-20']],
  [DAILY, ['2026-03-29'], ['2026-03-29', '2026-03-29']],
  [WEEKLY, ['2026-03-29'], ['2026-03-23', '2026-03-29']],
  [MONTHLY, ['2026-03-02', '2026-03-13', '2026-03-29'], ['2026-03-01', '2026-03-31']],
])('the %s view lists and colours the right days', (viewType, days, marked) => {
  const view = look(viewType, '2026-03-29');
  expect(daysInView(view).map(({ key }) => key)).toEqual(days);
  const marks = Object.keys(marksOf(view));
  expect([marks[0], marks.at(-1)]).toEqual(marked);
});
