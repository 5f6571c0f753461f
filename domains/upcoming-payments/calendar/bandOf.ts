import type { ViewStyle } from 'react-native';
import type { CalendarMark } from '@/shared/domain/calendarDates';

const ROUND = 24;

/** Behind the days of a period, which look like one band. */
export const bandOf = (mark: CalendarMark | undefined): ViewStyle => ({
  backgroundColor: mark?.color,
  ...(mark?.startingDay && { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND }),
  ...(mark?.endingDay && { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND }),
});
