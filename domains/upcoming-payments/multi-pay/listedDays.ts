import { addDays } from 'date-fns';
import { getFormattedDateForCalendar } from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import type { DueInstalment, InstalmentDaySection } from '@/shared/domain/purchaseLists';
import type { ListedDay } from '../UpcomingList';

/** Day keys such as "2024-05-31", both included. */
export interface Period {
  start: string;
  end: string;
}

export const periodFrom = (today: string, days: number): Period => ({
  start: today,
  end: getFormattedDateForCalendar(addDays(readDate(today), days)),
});

/** Leaves only the wanted instalments, and only the days that have any. */
const withOnly = (
  days: readonly InstalmentDaySection[],
  part: string,
  isWanted: (instalment: DueInstalment, day: string) => boolean,
): ListedDay[] =>
  days
    .map(({ key, data }) => ({
      key: `${part} ${key}`,
      day: key,
      data: data.filter((instalment) => isWanted(instalment, key)),
    }))
    .filter(({ data }) => data.length > 0);

/** Missed instalments, and those due before today that aren't settled yet: their payment may still be under way. */
export const pastDays = (days: readonly InstalmentDaySection[], today: string) =>
  withOnly(days, 'past', ({ missedPayment }, day) => missedPayment === true || day < today);

export const daysWithin = (
  days: readonly InstalmentDaySection[],
  today: string,
  { start, end }: Period,
): ListedDay[] =>
  withOnly(
    days,
    'upcoming',
    ({ missedPayment }, day) => !missedPayment && day >= today && start <= day && day <= end,
  );
