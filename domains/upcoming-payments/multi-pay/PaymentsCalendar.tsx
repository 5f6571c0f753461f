import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { getCalendarPeriodsV2 } from '@/shared/domain/calendarDates';
import type { InstalmentDaySection } from '@/shared/domain/purchaseLists';
import { TrackingScreenName } from '@/shared/domain/tracking';
import {
  setCustomPeriodSelected,
  setSelectedPeriodEndDate,
  setSelectedPeriodStartDate,
} from '@/state/spend/calendar/actions';
import { upcomingScreenCommonTrackingParams } from '../calendar/constants';
import { Months } from '../calendar/Months';
import type { Period } from './listedDays';
import { PaymentsCalendarDay } from './PaymentsCalendarDay';

interface PaymentsCalendarProps {
  today: string;
  visibleMonth: string;
  /** The days that are listed. */
  period: Period;
  instalments: InstalmentDaySection[];
}

/** Lets the customer pick a period: one tap chooses its first day, the next tap its last. */
export function PaymentsCalendar({ today, visibleMonth, period, instalments }: PaymentsCalendarProps) {
  const dispatch = useDispatch();
  const [start, setStart] = useState<string>();
  // If the calendar is closed after only the first day was picked, that day is forgotten.
  useEffect(() => () => setStart(undefined), []);

  const pick = (day: string) => {
    mixpanelTrack('upcoming_calendar_date_pressed', {
      screen_name: TrackingScreenName.PURCHASE_UPCOMING,
      date: day,
      ...upcomingScreenCommonTrackingParams,
    });
    setStart(start ? undefined : day);
    if (!start) return;
    dispatch(setSelectedPeriodStartDate(start));
    dispatch(setSelectedPeriodEndDate(day));
    dispatch(setCustomPeriodSelected(true));
  };
  return (
    <Months
      today={today}
      month={visibleMonth}
      firstDay={start ?? instalments[0]?.key ?? today}
      lastDay={instalments.at(-1)?.key ?? today}
      marks={start ? getCalendarPeriodsV2(start, start) : getCalendarPeriodsV2(period.start, period.end)}
      Day={PaymentsCalendarDay}
      onDayPress={pick}
    />
  );
}
