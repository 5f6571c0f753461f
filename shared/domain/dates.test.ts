import { setDeviceTimeZone } from '@/testing/deviceTimeZone';
import { CountryCode } from './country';
import {
  formatDate,
  formatShortDate,
  formatTransactionScheduleDate,
  formatTransactionSummaryDate,
  toCustomerDay,
} from './dates';

const { GB, IE, US } = CountryCode;

describe.each(['Europe/London', 'America/Los_Angeles', 'Asia/Tokyo'])('with a device in %s', (timeZone) => {
  beforeAll(() => setDeviceTimeZone(timeZone));

  test.each([
    ['2024-03-05T14:07:00Z', 'Tuesday, 05 Mar 2024 09:07 EST'],
    ['2024-07-01T13:30:00', 'Monday, 01 Jul 2024 09:30 EST'],
    ['2025-01-01T04:59:00Z', 'Tuesday, 31 Dec 2024 23:59 EST'],
    // The hours in which the clocks go forward and back.
    ['2024-03-10T06:59:00Z', 'Sunday, 10 Mar 2024 01:59 EST'],
    ['2024-03-10T07:00:00Z', 'Sunday, 10 Mar 2024 03:00 EST'],
    ['2024-11-03T05:30:00Z', 'Sunday, 03 Nov 2024 01:30 EST'],
    ['2024-11-03T06:30:00Z', 'Sunday, 03 Nov 2024 01:30 EST'],
  ])('a US customer reads %s in New York time', (dateText, text) => {
    expect(formatTransactionSummaryDate(dateText, US)).toBe(text);
  });

  test.each([
    [GB, '05/03/24'],
    [US, '03/05/24 EST'],
  ])('a date without a time keeps its day in country %s', (country, text) => {
    expect(formatShortDate('2024-03-05', country)).toBe(text);
    expect(toCustomerDay('2024-03-05', country)).toBe('2024-03-05');
  });
});

test.each(['', 'Z', '+00:00', '+0000'])('a US time that ends in "%s" gets its day in New York', (offset) => {
  expect(toCustomerDay(`2025-01-01T04:59:00${offset}`, US)).toBe('2024-12-31');
});

test.each(['', 'soon', null as never])('a date that cannot be read (%j) gives an empty text', (dateText) => {
  expect(formatShortDate(dateText, US)).toBe('');
  expect(formatTransactionScheduleDate(dateText, GB)).toBe('');
});

test.each([
  ['Europe/London', GB, '2024-03-05T14:07:00Z', 'Tuesday, 05 Mar 2024 14:07'],
  ['Europe/London', GB, '2024-07-31T23:30:00Z', 'Thursday, 01 Aug 2024 00:30'],
  ['Europe/Dublin', IE, '2024-12-31T23:59:00Z', 'Tuesday, 31 Dec 2024 23:59'],
  ['Asia/Tokyo', GB, '2024-12-31T23:59:00Z', 'Wednesday, 01 Jan 2025 08:59'],
  ['Asia/Tokyo', GB, '2024-03-05T14:07:00', 'Tuesday, 05 Mar 2024 14:07'],
])('a device in %s, country %s, shows %s in its own time', (timeZone, country, dateText, text) => {
  setDeviceTimeZone(timeZone);
  expect(formatTransactionSummaryDate(dateText, country)).toBe(text);
});

describe('in London on New Year’s Day 2025', () => {
  beforeAll(() => {
    setDeviceTimeZone('Europe/London');
    jest.useFakeTimers({ now: new Date('2025-01-01T12:00:00Z') });
  });
  afterAll(() => jest.useRealTimers());

  test.each([
    [GB, '2025-03-05T14:07:00Z', '05 Mar'],
    [GB, '2024-12-31T23:59:00Z', '31 Dec 2024'],
    [US, '2025-03-05T14:07:00Z', '05 Mar EST'],
    [US, '2024-12-31T23:59:00Z', '31 Dec 2024 EST'],
  ])('a due date names its year unless that is the current one (%s, %s)', (country, dateText, text) => {
    expect(formatTransactionScheduleDate(dateText, country)).toBe(text);
  });

  test.each([
    [GB, '05/03/24'],
    [IE, '05/03/24'],
    [US, '03/05/24 EST'],
  ])('a short date has its day and month in the order of country %s', (country, text) => {
    expect(formatShortDate('2024-03-05T14:07:00Z', country)).toBe(text);
    expect(formatDate('2024-03-05T14:07:00Z', country)).toBe(text);
  });
});
