import { addDays, endOfMonth, format, startOfMonth, startOfWeek } from 'date-fns';
import { type ComponentType, memo } from 'react';
import { View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import {
  type CalendarMark,
  type CalendarMarks,
  getFormattedDateForCalendar,
} from '@/shared/domain/calendarDates';
import { readDate } from '@/shared/domain/dates';
import { DAYS_IN_WEEK } from '@/shared/domain/instalments';
import { formatCurrency, formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { totalAmountForSpecifiedDate } from '@/state/customer/purchaseSelectors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

export interface CalendarDayProps {
  /** Its key, such as "2024-05-31". */
  day: string;
  /** For screen readers: the date, and what is due then. */
  label: string;
  /** What is due then, if anything is. */
  amount: string | undefined;
  mark: CalendarMark | undefined;
  isToday: boolean;
  /** Can't be chosen. */
  isDisabled: boolean;
  onPress: (day: string) => void;
}

interface CalendarProps {
  today: string;
  /** A day of the month that is shown. */
  month: string;
  /** Days before and after these can't be chosen. */
  firstDay: string;
  lastDay: string;
  /** A day between them that can't be chosen either. */
  closedDay?: string;
  marks: CalendarMarks;
  /** Leaves out the days of other months that share a week with this one. */
  hideExtraDays?: boolean;
  Day: ComponentType<CalendarDayProps>;
  onDayPress: (day: string) => void;
}

const WEEKS = [0, 1, 2, 3, 4, 5];
const WEEKDAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'];

/** One month, in weeks from Monday to Sunday. */
export const Calendar = memo(function Calendar({
  today,
  month,
  firstDay,
  lastDay,
  closedDay,
  marks,
  hideExtraDays = false,
  Day,
  onDayPress,
}: CalendarProps) {
  const currency = useSelector(customerCurrencySelector);
  const days = daysAround(month);
  // One selector for the whole month: one for each day would take longer than drawing the days.
  const totals = useSelector(
    (state: RootState) => days.map((day) => totalAmountForSpecifiedDate(day)(state) || 0),
    shallowEqual,
  );

  const drawDay = (place: number) => {
    const day = days[place];
    if (!day || (hideExtraDays && !isOfMonth(day, month))) return <View key={place} style={PLACE} />;
    const total = totals[place];
    const date = format(readDate(day), 'iiii, d MMMM');
    return (
      <Day
        key={place}
        day={day}
        label={total ? `${date}, ${formatCurrency(currency, total)}` : date}
        amount={total ? formatCurrencyAsWholeNumber(currency, total) : undefined}
        mark={marks[day]}
        isToday={day === today}
        isDisabled={day < firstDay || day > lastDay || day === closedDay}
        onPress={onDayPress}
      />
    );
  };
  return (
    <Box colorMode="light" ph="s" gap={4} borderRadius={8} testID="payments-calendar">
      <View style={WEEK} aria-hidden>
        {WEEKDAYS.map((name) => (
          <StyledText
            key={name}
            type="CaptionSmall"
            color="forestGreen"
            center
            expanded
            maxFontSizeMultiplier={1.5}
          >
            {name}
          </StyledText>
        ))}
      </View>
      {WEEKS.filter((week) => week * DAYS_IN_WEEK < days.length).map((week) => (
        <View key={week} style={WEEK}>
          {WEEKDAYS.map((_, weekday) => drawDay(week * DAYS_IN_WEEK + weekday))}
        </View>
      ))}
    </Box>
  );
});

const WEEK = { flexDirection: 'row' } as const;
const PLACE = { flex: 1 };

const isOfMonth = (day: string, month: string) => day.slice(0, 7) === month.slice(0, 7);

/** All days of the weeks that belong to the month, wholly or in part. */
function daysAround(month: string): string[] {
  const end = endOfMonth(readDate(month));
  const days: string[] = [];
  let day = startOfWeek(startOfMonth(readDate(month)), { weekStartsOn: 1 });
  while (day <= end || days.length % DAYS_IN_WEEK > 0) {
    days.push(getFormattedDateForCalendar(day));
    day = addDays(day, 1);
  }
  return days;
}
