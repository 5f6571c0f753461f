import { format } from 'date-fns';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { readDate } from '@/shared/domain/dates';
import { CalendarViewType } from '@/shared/domain/payment';
import { TrackingContext } from '@/shared/domain/tracking';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { HitRoom } from '@/ui/controls/HitRoom';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { ShadowStyle } from '@/ui/layout/styleFragments';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { StyledText } from '@/ui/text/StyledText';
import { CalendarSwipe } from '../calendar/CalendarSwipe';
import { CALENDAR_MONTH_FORMAT, mapCalendarViewToAction } from '../calendar/constants';
import { Months } from '../calendar/Months';
import { trackCalendarOption } from '../calendar/trackCalendarOption';
import { trackCalendarTap } from '../calendar/trackCalendarTap';
import {
  type CalendarView,
  datesOf,
  disabledArrows,
  isInSpan,
  marksOf,
  nextDate,
  previousDate,
} from './calendarView';
import { calendarMessages as messages, viewMessages } from './messages';
import { PaymentsCalendarDay } from './PaymentsCalendarDay';
import { PaymentsCalendarHeader } from './PaymentsCalendarHeader';
import { PaymentsCalendarOutstandingBalance } from './PaymentsCalendarOutstandingBalance';
import { PeriodDay } from './PeriodDay';

interface PaymentsCalendarProps {
  view: CalendarView;
  /** The sum of all that is due in the time frame that is shown. */
  totalDueAmount: number;
  /** Lets the customer choose another time frame. */
  handleOpenBottomSheet: () => void;
}

/** What is due in a time frame, and the days, weeks and months to choose from. */
export function PaymentsCalendar({ view, totalDueAmount, handleOpenBottomSheet }: PaymentsCalendarProps) {
  const { viewType, selected, today } = view;
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const currency = useSelector(customerCurrencySelector);
  const isDaily = viewType === CalendarViewType.DAILY;
  const marks = marksOf(view);

  const select = (day: string) => dispatch(mapCalendarViewToAction[viewType](day));
  const goBack = () => {
    select(previousDate(view));
    trackCalendarTap(TrackingContext.CALENDAR_BACK, viewType);
  };
  const goOn = () => {
    select(nextDate(view));
    trackCalendarTap(TrackingContext.CALENDAR_NEXT, viewType);
  };
  const pressDay = (day: string) => {
    trackCalendarOption(TrackingContext.DATE_SELECT, toTrackedDay(day), { variant: viewType });
    select(day);
  };

  return (
    <CalendarContainer>
      <PaymentsCalendarOutstandingBalance />
      <CalendarWrapper>
        <CalendarHeaderContainer>
          <Box flexShrink={1}>
            <FormattedCurrency
              currency={currency}
              amount={totalDueAmount}
              type="Title1Regular"
              decimalNumberType="Title3Regular"
              numberOfLines={1}
              adjustsFontSizeToFit
              testID="total-due-amount"
            />
            <StyledText type="Caption" color="darkGrey" testID="total-due-message">
              {formatMessage(captionOf(view), {
                type: viewType,
                monthName: format(readDate(selected), CALENDAR_MONTH_FORMAT),
              })}
            </StyledText>
          </Box>
          <StyledButton
            onPress={handleOpenBottomSheet}
            aria-label={`${formatMessage(messages.chooseTimeFrame)}: ${formatMessage(viewMessages[viewType])}`}
            testID="calendar-type-button"
          >
            <HitRoom />
            <StyledText type="CaptionBold" color="forestGreen" mr="s">
              {formatMessage(viewMessages[viewType])}
            </StyledText>
            <Icon name="ChevronDown" color="forestGreen" width={10} height={9} />
          </StyledButton>
        </CalendarHeaderContainer>
        <Divider mt="m" mh="m" borderRadius={2} />
        <CalendarSwipe
          onSwipeRight={goBack}
          onSwipeLeft={() => !disabledArrows(view).disableNextArrow && goOn()}
        >
          <PaymentsCalendarHeader view={view} onPreviousPress={goBack} onNextPress={goOn} />
          <Months
            today={today}
            month={selected}
            firstDay={today}
            lastDay={datesOf(view).latest}
            closedDay={isDaily || marks[today] ? undefined : today}
            marks={marks}
            hideExtraDays={isDaily}
            Day={isDaily ? PaymentsCalendarDay : PeriodDay}
            onDayPress={pressDay}
          />
        </CalendarSwipe>
      </CalendarWrapper>
    </CalendarContainer>
  );
}

function captionOf({ viewType, selected, today }: CalendarView) {
  if (viewType === CalendarViewType.ALL) return messages.totalDue;
  return isInSpan(viewType, selected, today)
    ? messages.totalDueCurrentTimeFrame
    : messages.totalDueFutureTimeFrame;
}

/** Analytics gets 5 March 2024 as "5_3_2024". */
const toTrackedDay = (day: string) => format(readDate(day), 'd_M_yyyy');

const CalendarContainer = styled(Box).attrs({ ph: 'm', pv: 'l', mb: 'l' })`
  background-color: ${({ theme }) => theme.colors.paleGreen};
`;

const CalendarWrapper = styled(Box).attrs({ colorMode: 'light', pt: 'l', pb: 'm', borderRadius: 8 })`
  ${ShadowStyle}
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
`;

/** Where the sum and the button don't fit side by side, the button stands below. */
const CalendarHeaderContainer = styled(Box).attrs({ horizontal: true, centered: true, ph: 'm', gap: 8 })`
  flex-wrap: wrap;
  justify-content: space-between;
`;

const StyledButton = styled(TouchArea)`
  flex-direction: row;
  align-items: center;
  padding: 4px 8px;
  border: 1px solid ${({ theme }) => theme.colors.forestGreen};
  border-radius: 25px;
`;
