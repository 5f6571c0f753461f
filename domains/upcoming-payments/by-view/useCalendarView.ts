import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { instalmentDaysSelector } from '@/state/customer/purchaseSelectors';
import { calendarDateSelector, calendarViewTypeSelector } from '@/state/spend/calendar/selectors';
import { mapCalendarViewToAction } from '../calendar/constants';
import { type CalendarView, datesOf } from './calendarView';

/** A view that has nothing but today, or what lies before it, moves on to the first payment that is still to come. */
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
