import { format } from 'date-fns';
import { getCalendarWeekPeriodDates } from '@/shared/domain/calendarDates';
import { CountryCode } from '@/shared/domain/country';
import { readDate } from '@/shared/domain/dates';
import { CalendarViewType } from '@/shared/domain/payment';
import {
  CALENDAR_DAY_FORMAT,
  CALENDAR_DAY_FORMAT_US,
  CALENDAR_MONTH_FORMAT,
  CALENDAR_WEEK_FULL_FORMAT,
  CALENDAR_WEEK_FULL_FORMAT_US,
  CALENDAR_WEEK_SHORT_FORMAT,
} from '../calendar/constants';
import { type CalendarView, datesOf, isInSpan } from './calendarView';

const formatsOf = (country: CountryCode) =>
  country === CountryCode.US
    ? { ofDay: CALENDAR_DAY_FORMAT_US, ofRange: CALENDAR_WEEK_FULL_FORMAT_US }
    : { ofDay: CALENDAR_DAY_FORMAT, ofRange: CALENDAR_WEEK_FULL_FORMAT };

const write = (day: string, pattern: string) => format(readDate(day), pattern);

/** The title of what the calendar shows, such as "5th March", "5th - 11th Mar" or "March". */
export function periodTitle(view: CalendarView, country: CountryCode): string {
  const { viewType, selected, today } = view;
  const { ofDay, ofRange } = formatsOf(country);
  if (viewType === CalendarViewType.DAILY) return write(selected, ofDay);
  if (viewType === CalendarViewType.MONTHLY) return write(selected, CALENDAR_MONTH_FORMAT);
  if (viewType === CalendarViewType.WEEKLY) {
    const { startOfWeek, endOfWeek } = getCalendarWeekPeriodDates(selected);
    const isInOneMonth = isInSpan(CalendarViewType.MONTHLY, startOfWeek, endOfWeek);
    const start = write(startOfWeek, isInOneMonth ? CALENDAR_WEEK_SHORT_FORMAT : ofRange);
    return `${start} - ${write(endOfWeek, ofRange)}`;
  }
  const { earliest, latestUpcoming } = datesOf(view);
  if (earliest === latestUpcoming) return write(earliest, ofDay);
  const endsThisMonth = isInSpan(CalendarViewType.MONTHLY, latestUpcoming, today);
  const start = write(earliest, endsThisMonth ? CALENDAR_WEEK_SHORT_FORMAT : CALENDAR_WEEK_FULL_FORMAT);
  return `${start} - ${write(latestUpcoming, CALENDAR_WEEK_FULL_FORMAT)}`;
}
