import { format } from 'date-fns';
import { readDate } from '@/shared/domain/dates';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { ArrowButton } from '../calendar/ArrowButton';
import { CALENDAR_MONTH_FORMAT } from '../calendar/constants';

interface PaymentsCalendarHeaderProps {
  /** A day of the month that is shown. */
  month: string;
  disablePreviousArrow: boolean;
  disableNextArrow: boolean;
  onPreviousPress: () => void;
  onNextPress: () => void;
}

/** The name of the month that is shown, between the arrows to the previous and the next month. */
export const PaymentsCalendarHeader = ({
  month,
  disablePreviousArrow,
  disableNextArrow,
  onPreviousPress,
  onNextPress,
}: PaymentsCalendarHeaderProps) => (
  <Box horizontal centered justifyContent="space-between" ph="s" testID="calendar-header">
    <ArrowButton
      direction="previous"
      alignItems="flex-start"
      disabled={disablePreviousArrow}
      onPress={onPreviousPress}
    />
    <StyledText type="Title3" allowFontScaling={false} aria-live="polite" testID="calendar-header-copy">
      {format(readDate(month), CALENDAR_MONTH_FORMAT)}
    </StyledText>
    <ArrowButton direction="next" alignItems="flex-end" disabled={disableNextArrow} onPress={onNextPress} />
  </Box>
);
