import { addMonths, startOfMonth } from 'date-fns';
import { Activity, type ComponentProps } from 'react';
import { getFormattedDateForCalendar } from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import { Calendar } from './Calendar';

const AROUND = [-1, 0, 1];

/** Also draws the months before and after the shown one, out of sight, so that an arrow turns to them at once. */
export const Months = ({ month, ...calendar }: ComponentProps<typeof Calendar>) =>
  AROUND.map((distance) => {
    const first = getFormattedDateForCalendar(addMonths(startOfMonth(readDate(month)), distance));
    return (
      <Activity key={first} mode={distance === 0 ? 'visible' : 'hidden'}>
        <Calendar {...calendar} month={first} />
      </Activity>
    );
  });
