import type { ViewStyle } from 'react-native';
import type { CalendarMark } from '@/shared/domain/calendarDates';

const ROUND = 24;

/** The background of a marked day. Side by side, the days of a period look like one band. */
export const bandOf = (mark: CalendarMark | undefined): ViewStyle => ({
  backgroundColor: mark?.color,
  ...(mark?.startingDay && { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND }),
  ...(mark?.endingDay && { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND }),
});
