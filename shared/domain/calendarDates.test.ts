import { setDeviceTimeZone } from '@/testing/deviceTimeZone';
import {
  getCalendarMonthPeriodDates,
  getCalendarPeriods,
  getCalendarPeriodsV2,
  getCalendarWeekPeriodDates,
  getDateAsTimestamp,
  getDateFromYearAndMonth,
  getDateWithoutTimezoneConversion,
  getDifferenceInDays,
  getDueTodayDisplayText,
  getFormattedDateForCalendar,
  getRegDateMinutesForLD,
  getUpcomingPaymentsDate,
} from './calendarDates';

// Time zones east and west of Greenwich, whose clocks change on different days or never.
describe.each(['Europe/London', 'America/Los_Angeles', 'Asia/Tokyo'])('with a device in %s', (timeZone) => {
  beforeAll(() => setDeviceTimeZone(timeZone));

  test.each([
    ['2024-03-04', '2024-03-04', '2024-03-10'],
    ['2024-03-10', '2024-03-04', '2024-03-10'],
    ['2024-12-31', '2024-12-30', '2025-01-05'],
  ])('the week of %s runs from Monday %s to Sunday %s', (day, startOfWeek, endOfWeek) => {
    expect(getCalendarWeekPeriodDates(day)).toEqual({ startOfWeek, endOfWeek });
  });

  test.each([
    ['2024-02-01', '2024-02-01', '2024-02-29'],
    ['2025-12-31', '2025-12-01', '2025-12-31'],
  ])('the month of %s runs from %s to %s', (day, startOfMonth, endOfMonth) => {
    expect(getCalendarMonthPeriodDates(day)).toEqual({ startOfMonth, endOfMonth });
  });

  // The clocks change on 10 March and 3 November in America, and on 31 March and 27 October in Europe.
  test.each([
    ['2024-03-01', '2024-04-02', 33],
    ['2024-10-20', '2024-11-10', 22],
    ['2024-03-01', '2024-03-01', 1],
  ])('from %s to %s every day is marked once', (start, end, days) => {
    const marks = getCalendarPeriods(start, end);
    expect(Object.keys(marks)).toHaveLength(days);
    expect(Object.keys(marks).filter((day) => marks[day]?.startingDay)).toEqual([start]);
    expect(Object.keys(marks).filter((day) => marks[day]?.endingDay)).toEqual([end]);
  });

  test('a chosen day is the start and the end of its period', () => {
    const mark = { selected: true, startingDay: true, endingDay: true };
    expect(getCalendarPeriodsV2('2024-03-01', '2024-03-01')).toEqual({
      '2024-03-01': expect.objectContaining(mark),
    });
  });

  test('the month "2024-03" begins on the day "2024-03-01"', () => {
    expect(getFormattedDateForCalendar(getDateFromYearAndMonth('2024-03'))).toBe('2024-03-01');
  });
});

test('if a period ends before it starts, only its last day is marked', () => {
  expect(Object.keys(getCalendarPeriods('2024-03-05', '2024-03-01'))).toEqual(['2024-03-01']);
});

test.each([
  ['2024-03-05T12:30:00Z', 'in about 30 min'],
  ['2024-03-05T13:30:00Z', 'in about 1 hour'],
  ['2024-03-05T17:59:00Z', 'in about 5 hours'],
  ['2024-03-06T12:00:00Z', 'in about 24 hours'],
  ['2024-03-06T13:00:00Z', 'in 1 day'],
  ['2024-03-05T11:00:00Z', 'about 1 hour ago'],
])('at noon a payment due at %s is due %s', (due, text) => {
  expect(getDueTodayDisplayText(due, new Date('2024-03-05T12:00:00Z'))).toBe(text);
});

test('days are counted by the calendar, not by the hour', () => {
  setDeviceTimeZone('Europe/London');
  const lateInTheEvening = new Date('2024-03-30T23:30:00');
  expect(getDifferenceInDays('2024-03-31T00:30:00Z', lateInTheEvening)).toBe(1);
  expect(getDifferenceInDays('2024-04-01T00:30:00Z', lateInTheEvening)).toBe(2);
  expect(getDifferenceInDays('2024-03-29T23:45:00Z', lateInTheEvening)).toBe(-1);
});

test('a birthday stays the same day even if the phone shows old dates some hours earlier or later', () => {
  setDeviceTimeZone('Europe/London');
  const birthday = getDateWithoutTimezoneConversion('1969-12-01');
  const shown = ['Atlantic/Azores', 'Europe/Athens'].map((timeZone) =>
    birthday.toLocaleDateString('en-GB', { timeZone }),
  );
  expect(shown).toEqual(['01/12/1969', '01/12/1969']);
});

test('a month is shown with its year unless that is the current year', () => {
  const now = new Date(2024, 11, 31);
  expect(getUpcomingPaymentsDate('2024-12', now)).toBe('December');
  expect(getUpcomingPaymentsDate('2025-01', now)).toBe('January 2025');
});

test.each([
  ['2024-03-05T14:07:00Z', 7],
  ['2024-03-05T14:00:00Z', 0],
  ['yesterday', 59],
  [undefined, 59],
])('for the rollout of flags, a registration at %s counts as minute %d', (registered, minute) => {
  expect(getRegDateMinutesForLD(registered)).toBe(minute);
});

test('a timestamp counts whole seconds', () => {
  expect(getDateAsTimestamp(new Date(1500))).toBe(2);
});
