import { addDays } from 'date-fns';
import { useEffect, useState } from 'react';
import { getFormattedDateForCalendar } from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import { useBackgroundState } from './useBackgroundState';

/** How long after midnight the date is read again, in milliseconds. */
const SURELY_TOMORROW = 1000;

const readToday = () => getFormattedDateForCalendar(new Date());

/**
 * Today's date, such as "2024-05-31". It changes at midnight, or when the app next wakes from the background. Given to
 * an element as its `key`, it makes everything inside start afresh on the new day.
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
