import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { instalmentDaysSelector } from '@/state/customer/purchaseSelectors';
import { calendarDateSelector, calendarViewTypeSelector } from '@/state/spend/calendar/selectors';
import { mapCalendarViewToAction } from '../calendar/constants';
import { type CalendarView, datesOf } from './calendarView';

/** What the calendar shows. A view that stands at today or earlier moves to the first payment that isn't overdue. */
export function useCalendarView(today: string): CalendarView {
  const dispatch = useDispatch();
  const instalments = useSelector(instalmentDaysSelector);
  const viewType = useSelector(calendarViewTypeSelector);
  const selected = useSelector(calendarDateSelector);
  const { earliest } = datesOf({ instalments, today });

  const isPast = selected <= today && selected !== earliest;
  useEffect(() => {
    if (isPast) dispatch(mapCalendarViewToAction[viewType](earliest));
  }, [dispatch, isPast, viewType, earliest]);
  return { viewType, selected: isPast ? earliest : selected, today, instalments };
}
