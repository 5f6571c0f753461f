import { colors } from '@/shared/theme/colors';
import { bandOf } from '../calendar/bandOf';
import type { CalendarDayProps } from '../calendar/Calendar';
import { DayAmount } from '../calendar/DayAmount';
import { DayCell } from '../calendar/DayCell';

/** A day of the calendar with the sum that is due then. A coloured band marks the period that is listed. */
export const PaymentsCalendarDay = ({ amount, isToday, ...day }: CalendarDayProps) => (
  <DayCell
    {...day}
    numberColor={isToday ? colors.white : undefined}
    numberStyle={isToday ? TODAY : bandOf(day.mark)}
  >
    {amount && <DayAmount color={day.mark ? 'slate' : 'darkGrey'}>{amount}</DayAmount>}
  </DayCell>
);

const TODAY = { backgroundColor: colors.forestGreen, borderRadius: 24 };
