import { format } from 'date-fns';
import { readDate } from '@/shared/domain/dates';
import { colors } from '@/shared/theme/colors';
import { CircleFilled } from '@/ui/feedback/CircleFilled';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { bandOf } from '../calendar/bandOf';
import type { CalendarDayProps } from '../calendar/Calendar';
import { DayCell } from '../calendar/DayCell';

/** A day in a view of several days. A dot means that something is due, and a month's name that the month begins. */
export function PeriodDay({ amount, isToday, ...day }: CalendarDayProps) {
  const beginsMonth = day.day.endsWith('-01');
  return (
    <DayCell
      {...day}
      numberColor={isToday && !day.isDisabled ? colors.forestGreen : undefined}
      numberStyle={bandOf(day.mark)}
    >
      {(amount || beginsMonth) && (
        <Box horizontal centered gap={4} minHeight={16}>
          {amount && <CircleFilled color="forestGreen" diameter="xs" />}
          {beginsMonth && (
            <StyledText type="CaptionSmall" color="darkGrey" maxFontSizeMultiplier={1.5}>
              {format(readDate(day.day), 'MMM')}
            </StyledText>
          )}
        </Box>
      )}
    </DayCell>
  );
}
