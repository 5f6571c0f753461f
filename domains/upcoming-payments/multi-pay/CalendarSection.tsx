import { addMonths } from 'date-fns';
import { useDispatch, useSelector } from 'react-redux';
import { getFormattedDateForCalendar } from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import {
  getCalendarFirstInstalmentDateForMonth,
  type InstalmentDaySection,
} from '@/shared/domain/purchaseLists';
import { TrackingContext } from '@/shared/domain/tracking';
import { setVisibleMonth } from '@/state/spend/calendar/actions';
import { calendarViewTypeSelector, visibleMonthSelector } from '@/state/spend/calendar/selectors';
import { CalendarSwipe } from '../calendar/CalendarSwipe';
import { mapCalendarViewToAction } from '../calendar/constants';
import { trackCalendarTap } from '../calendar/trackCalendarTap';
import type { Period } from './listedDays';
import { PaymentsCalendar } from './PaymentsCalendar';
import { PaymentsCalendarHeader } from './PaymentsCalendarHeader';

interface CalendarSectionProps {
  today: string;
  period: Period;
  instalments: InstalmentDaySection[];
}

const monthOf = (day: string) => day.slice(0, 7);
const move = (day: string, months: number) => getFormattedDateForCalendar(addMonths(readDate(day), months));

/** A calendar that leads from the current month to the month of the last instalment. */
export function CalendarSection({ today, period, instalments }: CalendarSectionProps) {
  const dispatch = useDispatch();
  const viewType = useSelector(calendarViewTypeSelector);
  const held = useSelector(visibleMonthSelector);
  const month = held < today ? today : held;
  const earliest = instalments[0]?.key ?? today;
  const latest = instalments.at(-1)?.key ?? today;

  const goBack = () => {
    dispatch(setVisibleMonth(move(month, -1)));
    trackCalendarTap(TrackingContext.CALENDAR_BACK, viewType);
  };
  const goOn = () => {
    dispatch(setVisibleMonth(move(month, 1)));
    trackCalendarTap(TrackingContext.CALENDAR_NEXT, viewType);
  };

  // A swipe doesn't turn the month here: it only moves the day that the calendar in `by-view` shows.
  const noteDay = (day: string) => dispatch(mapCalendarViewToAction[viewType](day < today ? today : day));
  const swipeRight = () => {
    noteDay(move(earliest, -1));
    trackCalendarTap(TrackingContext.CALENDAR_BACK, viewType);
  };
  const swipeLeft = () => {
    if (monthOf(earliest) === monthOf(latest)) return;
    noteDay(getCalendarFirstInstalmentDateForMonth(instalments, move(today, 1)));
    trackCalendarTap(TrackingContext.CALENDAR_NEXT, viewType);
  };

  return (
    <>
      <PaymentsCalendarHeader
        month={month}
        disablePreviousArrow={monthOf(month) <= monthOf(today)}
        disableNextArrow={monthOf(month) >= monthOf(latest)}
        onPreviousPress={goBack}
        onNextPress={goOn}
      />
      <CalendarSwipe onSwipeRight={swipeRight} onSwipeLeft={swipeLeft}>
        <PaymentsCalendar today={today} visibleMonth={month} period={period} instalments={instalments} />
      </CalendarSwipe>
    </>
  );
}
