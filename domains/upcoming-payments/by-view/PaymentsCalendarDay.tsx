import { colors } from '@/shared/theme/colors';
import type { CalendarDayProps } from '../calendar/Calendar';
import { DayAmount } from '../calendar/DayAmount';
import { DayCell } from '../calendar/DayCell';

/** A day of the calendar with the sum that is due then, for the daily view. */
export function PaymentsCalendarDay({ amount, isToday, ...day }: CalendarDayProps) {
  const { mark, isDisabled } = day;
  const isPast = isDisabled && amount !== undefined;
  return (
    <DayCell
      {...day}
      numberColor={mark && !isToday ? colors.white : undefined}
      numberStyle={{ ...DISC, backgroundColor: isToday ? colors.paleGreen : mark?.color }}
    >
      <DayAmount color={isPast ? 'errorRed' : mark ? 'slate' : 'darkGrey'}>{amount ?? '-'}</DayAmount>
    </DayCell>
  );
}

const DISC = { alignSelf: 'center', minWidth: 24, borderRadius: 24 } as const;
