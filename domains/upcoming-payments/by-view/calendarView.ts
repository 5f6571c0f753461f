import { addDays, addMonths, startOfMonth } from 'date-fns';
import {
  type CalendarMarks,
  getCalendarMonthPeriodDates,
  getCalendarPeriods,
  getCalendarWeekPeriodDates,
  getFormattedDateForCalendar,
} from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import { DAYS_IN_WEEK } from '@/shared/domain/instalments';
import { CalendarViewType } from '@/shared/domain/payment';
import {
  getCalendarFirstInstalmentDateForMonth,
  getInstalmentsWithoutOverdue,
  type InstalmentDaySection,
} from '@/shared/domain/purchaseLists';
import { colors } from '@/shared/theme/colors';

const { ALL, DAILY, WEEKLY, MONTHLY } = CalendarViewType;

/** What the calendar shows, and around which day. All days are keys such as "2024-05-31". */
export interface CalendarView {
  viewType: CalendarViewType;
  selected: string;
  today: string;
  /** All open instalments, the earliest day first. */
  instalments: InstalmentDaySection[];
}

const move = (day: string, step: (date: Date, count: number) => Date, count: number) =>
  getFormattedDateForCalendar(step(readDate(day), count));

const monthOf = (day: string) => day.slice(0, 7);

/** For each view, the key of the day, week or month that a day belongs to. An arrow leads to the next of these. */
const SPANS: Record<CalendarViewType, (day: string) => string> = {
  [ALL]: monthOf,
  [DAILY]: (day) => day,
  [WEEKLY]: (day) => getCalendarWeekPeriodDates(day).startOfWeek,
  [MONTHLY]: monthOf,
};

export const isInSpan = (viewType: CalendarViewType, day: string, other: string) =>
  SPANS[viewType](day) === SPANS[viewType](other);

/** The days with open instalments that the view shows. */
export const daysInView = ({ viewType, selected, instalments }: CalendarView): InstalmentDaySection[] =>
  viewType === ALL ? instalments : instalments.filter(({ key }) => isInSpan(viewType, key, selected));

/** The first and the last days with open instalments. `earliest` and `latestUpcoming` leave out overdue ones. */
export function datesOf({ instalments, today }: Pick<CalendarView, 'instalments' | 'today'>) {
  const upcoming = getInstalmentsWithoutOverdue(instalments);
  return {
    earliest: upcoming[0]?.key ?? today,
    latestUpcoming: upcoming.at(-1)?.key ?? today,
    latest: instalments.at(-1)?.key ?? today,
  };
}

export function disabledArrows(view: CalendarView) {
  const { earliest, latest } = datesOf(view);
  const spanOf = SPANS[view.viewType];
  return {
    disablePreviousArrow: spanOf(earliest) >= spanOf(view.selected),
    disableNextArrow: spanOf(view.selected) >= spanOf(latest),
  };
}

/** The first day with a payment in the month that is `count` months away. Without one, the same day of that month. */
const toMonth = (count: number, { selected, instalments }: CalendarView) =>
  getCalendarFirstInstalmentDateForMonth(
    getInstalmentsWithoutOverdue(instalments),
    move(selected, addMonths, count),
  );

const PREVIOUS: Record<CalendarViewType, (view: CalendarView) => string> = {
  [ALL]: (view) => toMonth(-1, view),
  [DAILY]: ({ selected }) => move(selected, addDays, -1),
  [WEEKLY]: ({ selected }) => move(selected, addDays, -DAYS_IN_WEEK),
  [MONTHLY]: (view) => toMonth(-1, view),
};

const NEXT: Record<CalendarViewType, (view: CalendarView) => string> = {
  [ALL]: ({ selected }) => getFormattedDateForCalendar(startOfMonth(addMonths(readDate(selected), 1))),
  [DAILY]: ({ selected }) => move(selected, addDays, 1),
  [WEEKLY]: ({ selected }) => move(selected, addDays, DAYS_IN_WEEK),
  [MONTHLY]: (view) => toMonth(1, view),
};

/** The day to look at when the calendar is turned back, which is never one that has passed. */
export function previousDate(view: CalendarView): string {
  const day = PREVIOUS[view.viewType](view);
  if (day < view.today) return view.today;
  return day;
}

export const nextDate = (view: CalendarView): string => NEXT[view.viewType](view);

/** What is coloured in the calendar: the day, the week, the month, or all days from the selected one on. */
export function marksOf(view: CalendarView): CalendarMarks {
  const { viewType, selected } = view;
  if (viewType === DAILY) return { [selected]: { color: colors.forestGreen, selected: true } };
  if (viewType === ALL) return getCalendarPeriods(selected, datesOf(view).latestUpcoming);
  const { startOfWeek, endOfWeek } = getCalendarWeekPeriodDates(selected);
  const { startOfMonth: firstOfMonth, endOfMonth } = getCalendarMonthPeriodDates(selected);
  return viewType === WEEKLY
    ? getCalendarPeriods(startOfWeek, endOfWeek)
    : getCalendarPeriods(firstOfMonth, endOfMonth);
}
