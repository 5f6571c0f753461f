import { addDays } from 'date-fns';
import { useEffect, useState } from 'react';
import { getFormattedDateForCalendar } from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import { useBackgroundState } from './useBackgroundState';

/** A little after midnight, in milliseconds. */
const SURELY_TOMORROW = 1000;

const readToday = () => getFormattedDateForCalendar(new Date());

/**
 * The key of this day. An app that stays open, or wakes from the background, learns that another one has begun. As the
 * `key` of an element it has everything in there drawn anew by then.
 */
export function useToday(): string {
  const [today, setToday] = useState(readToday);
  useBackgroundState(() => setToday(readToday()));

  useEffect(() => {
    const midnight = addDays(readDate(today), 1).getTime();
    const timer = setTimeout(() => setToday(readToday()), midnight - Date.now() + SURELY_TOMORROW);
    return () => clearTimeout(timer);
  }, [today]);
  return today;
}
