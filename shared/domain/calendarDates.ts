import {
  addDays,
  addHours,
  differenceInCalendarDays,
  differenceInHours,
  differenceInMinutes,
  endOfMonth,
  endOfWeek,
  format,
  formatDistance,
  isSameYear,
  parseISO,
  startOfMonth,
  startOfWeek,
} from 'date-fns';
import { colors } from '@/shared/theme/colors';

/** The form of a day key, such as "2024-03-05". */
export const CALENDAR_DATE_FORMAT = 'yyyy-MM-dd';

export const CalendarType = { DAILY: 0, WEEKLY: 1, MONTHLY: 2 } as const;
export type CalendarType = (typeof CalendarType)[keyof typeof CalendarType];

const WEEK = { weekStartsOn: 1 } as const;

/** How the calendar marks a day of a period. */
export interface CalendarMark {
  color: string;
  startingDay?: boolean;
  endingDay?: boolean;
  selected?: boolean;
}

/** By day key. */
export type CalendarMarks = Record<string, CalendarMark>;

export function getFormattedDateForCalendar(date: Date): string {
  return format(date, CALENDAR_DATE_FORMAT);
}

/** Gives noon: a phone may show an old date as some hours earlier or later, and that must not change the day. */
export function getDateWithoutTimezoneConversion(dateText: string): Date {
  return addHours(parseISO(dateText), 12);
}

export function getCalendarWeekPeriodDates(dayKey: string) {
  const day = parseISO(dayKey);
  return {
    startOfWeek: getFormattedDateForCalendar(startOfWeek(day, WEEK)),
    endOfWeek: getFormattedDateForCalendar(endOfWeek(day, WEEK)),
  };
}

export function getCalendarMonthPeriodDates(dayKey: string) {
  const day = parseISO(dayKey);
  return {
    startOfMonth: getFormattedDateForCalendar(startOfMonth(day)),
    endOfMonth: getFormattedDateForCalendar(endOfMonth(day)),
  };
}

export function getCalendarAllPeriodDates(dayKey: string, endDate: Date) {
  return {
    todayDate: getFormattedDateForCalendar(new Date()),
    startOfPeriod: dayKey,
    endOfPeriod: getFormattedDateForCalendar(endDate),
  };
}

/** The marks of a period that the calendar shows. */
export function getCalendarPeriods(startKey: string, endKey: string): CalendarMarks {
  return markPeriod(startKey, endKey, { color: colors.paleGreen });
}

/** The marks of the period that the customer chose. */
export function getCalendarPeriodsV2(startKey: string, endKey: string): CalendarMarks {
  return markPeriod(startKey, endKey, { color: colors.paleGreen, selected: true });
}

/** A single day is the start and the end of its period. */
function markPeriod(startKey: string, endKey: string, mark: CalendarMark): CalendarMarks {
  const start = parseISO(startKey);
  const marks: CalendarMarks = {};
  for (let index = 0; index < differenceInCalendarDays(parseISO(endKey), start); index++) {
    marks[getFormattedDateForCalendar(addDays(start, index))] = { ...mark, startingDay: index === 0 };
  }
  marks[endKey] = { ...mark, startingDay: startKey >= endKey, endingDay: true };
  return marks;
}

/** How long until a payment that is due today: "in about 3 hours". */
export function getDueTodayDisplayText(dateText: string, now = new Date()): string {
  const date = parseISO(dateText);
  const hours = differenceInHours(date, now);
  if (hours === 1) return 'in about 1 hour';
  if (hours > 1 && hours <= 24) return `in about ${hours} hours`;
  const minutes = differenceInMinutes(date, now);
  if (minutes > 0 && minutes < 60) return `in about ${minutes} min`;
  return formatDistance(date, now, { addSuffix: true });
}

/** For "2024-03", midnight of 1 March in the device's time zone. */
export function getDateFromYearAndMonth(yearMonth: string): Date {
  return parseISO(yearMonth);
}

export function getMonthNameFromDate(date: Date): string {
  return format(date, 'MMMM');
}

/** The month's name, with the year unless it is the current year. */
export function getUpcomingPaymentsDate(yearMonth: string, now = new Date()): string {
  const month = getDateFromYearAndMonth(yearMonth);
  return format(month, isSameYear(month, now) ? 'MMMM' : 'MMMM yyyy');
}

export function getDifferenceInDays(dateText: string, now = new Date()): number {
  return differenceInCalendarDays(parseISO(dateText), now);
}

/** The minute of the hour in which the customer registered, or 59 if that is unknown. Flags are rolled out by this. */
export function getRegDateMinutesForLD(registrationDate: string | null | undefined): number {
  const minutes = parseISO(registrationDate ?? '').getMinutes();
  return Number.isNaN(minutes) ? 59 : minutes;
}

/** In whole seconds. */
export function getDateAsTimestamp(date: Date): number {
  return Math.round(date.getTime() / 1000);
}
