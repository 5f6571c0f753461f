import { colors } from '@/shared/theme/colors';
import type { CalendarDayProps } from '../calendar/Calendar';
import { DayAmount } from '../calendar/DayAmount';
import { DayCell } from '../calendar/DayCell';

/** A day with what is due then, for the view of single days. */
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
