import { useWindowDimensions } from 'react-native';
import { useCountry } from '@/state/app/useCountry';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { ArrowButton } from '../calendar/ArrowButton';
import { fittingSize } from '../calendar/fittingSize';
import { type CalendarView, disabledArrows } from './calendarView';
import { periodTitle } from './periodTitle';

interface PaymentsCalendarHeaderProps {
  view: CalendarView;
  onPreviousPress: () => void;
  onNextPress: () => void;
}

/** The title of the days that the calendar shows, and arrows to earlier and later ones. */
export function PaymentsCalendarHeader({ view, onPreviousPress, onNextPress }: PaymentsCalendarHeaderProps) {
  const { countryCode } = useCountry();
  const { disablePreviousArrow, disableNextArrow } = disabledArrows(view);
  const title = periodTitle(view, countryCode);
  const fontSize = fittingSize(title, { largest: 20, room: useWindowDimensions().width - BESIDE });
  return (
    <Box horizontal centered ph="m" testID="calendar-header">
      <StyledText
        type="Title3"
        expanded
        allowFontScaling={false}
        style={{ fontSize }}
        aria-live="polite"
        testID="calendar-header-copy"
      >
        {title}
      </StyledText>
      <ArrowButton
        direction="previous"
        alignItems="flex-end"
        disabled={disablePreviousArrow}
        onPress={onPreviousPress}
      />
      <ArrowButton direction="next" alignItems="flex-end" disabled={disableNextArrow} onPress={onNextPress} />
    </Box>
  );
}

/** The room that the arrows and the margins take beside the title, in points. */
const BESIDE = 154;
