import { Activity } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { formatCurrency } from '@/shared/domain/money';
import { getInstalmentsTotalDueAmount, type InstalmentDaySection } from '@/shared/domain/purchaseLists';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { setCalendarOpen } from '@/state/spend/calendar/actions';
import { calendarOpenSelector } from '@/state/spend/calendar/selectors';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { upcomingScreenCommonTrackingParams } from '../calendar/constants';
import { fittingSize } from '../calendar/fittingSize';
import { CalendarSection } from './CalendarSection';
import { FilterButton } from './FilterButton';
import type { Period } from './listedDays';
import { panelMessages as messages } from './messages';
import { PredefinedPaymentFilter } from './PredefinedPaymentFilter';

interface MultiPayCalendarProps {
  today: string;
  currency: string;
  tabs: { id: PredefinedPaymentFilter; days: number; amount: number }[];
  /** None while the customer has picked a period of their own. */
  activeTab: PredefinedPaymentFilter | undefined;
  onActiveTabChange: (id: PredefinedPaymentFilter) => void;
  /** Names the days that are listed. */
  header: string;
  period: Period;
  instalments: InstalmentDaySection[];
}

const mapPaymentFilterOptionToEventName = {
  [PredefinedPaymentFilter.ThirtyDays]: 'nextdue',
  [PredefinedPaymentFilter.FourteenDays]: 'next7days',
  [PredefinedPaymentFilter.SevenDays]: 'totaldue',
};

const track = (eventName: string) =>
  mixpanelTrack(eventName, {
    screen_name: TrackingScreenName.PURCHASE_UPCOMING,
    ...upcomingScreenCommonTrackingParams,
  });

/** Lets the customer choose the days that are listed, by a filter such as "Next 7 days" or in the calendar. */
export function MultiPayCalendar({
  today,
  currency,
  tabs,
  activeTab,
  onActiveTabChange,
  header,
  period,
  instalments,
}: MultiPayCalendarProps) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const isOpen = useSelector(calendarOpenSelector);
  const fontSize = useFilterFontSize(tabs.map(({ amount }) => formatCurrency(currency, amount)));
  const total = formatCurrency(currency, getInstalmentsTotalDueAmount(instalments));

  const toggleCalendar = () => {
    track(`upcoming_calendar_${isOpen ? 'closed' : 'expanded'}_pressed`);
    dispatch(setCalendarOpen(!isOpen));
  };
  const chooseFilter = (id: PredefinedPaymentFilter) => {
    onActiveTabChange(id);
    track(`upcoming_${mapPaymentFilterOptionToEventName[id]}_pressed`);
  };

  return (
    <>
      <PanelFrame>
        <FormattedMessage {...messages.pickDateTitle} center />
        <Box colorMode="light" borderRadius={8} pv="m" gap={16}>
          <Box horizontal centered ph="m" gap={16}>
            <FormattedMessage
              {...messages.totalUpcomingPayments}
              values={{ amount: total }}
              type="BodyBold"
              expanded
            />
            <TouchableIcon
              iconName={isOpen ? 'CalendarFilled' : 'CalendarFlat'}
              color="forestGreen"
              colorMode="light"
              size={20}
              accessibilityLabel={formatMessage(isOpen ? messages.hideCalendar : messages.showCalendar)}
              onPress={toggleCalendar}
              testID="calendar-icon-toggle"
            />
          </Box>
          <Divider mh="m" />
          <Activity mode={isOpen ? 'visible' : 'hidden'}>
            <CalendarSection today={today} period={period} instalments={instalments} />
          </Activity>
          <Box horizontal gap={GAP} ph="m">
            {tabs.map(({ id, days, amount }) => (
              <FilterButton
                key={id}
                amount={formatCurrency(currency, amount)}
                fontSize={fontSize}
                subtitle={formatMessage(messages.nextXDays, { amount: days })}
                isActive={id === activeTab}
                onActiveTabChange={() => chooseFilter(id)}
              />
            ))}
          </Box>
        </Box>
      </PanelFrame>
      <StyledText type="Title3" m="m" role="heading" aria-level={1}>
        {header}
      </StyledText>
    </>
  );
}

const GAP = 8;
const LARGEST_AMOUNT = 20;
/** The width of all margins around the filters and between them, in points. */
const MARGINS = 4 * 16 + 2 * GAP;
/** The width that the padding and the border of one filter may take, in points. */
const PADDING = 12;

/** The font size at which even the longest amount fits. All filters use it. */
function useFilterFontSize(amounts: string[]): number {
  const { width, fontScale } = useWindowDimensions();
  const room = (width - MARGINS) / amounts.length - PADDING;
  return Math.min(
    ...amounts.map((amount) => fittingSize(amount, { largest: LARGEST_AMOUNT * fontScale, room })),
  );
}

const PanelFrame = styled(Box).attrs({ p: 'm', gap: 16 })`
  background-color: ${({ theme }) => theme.colors.paleGreen};
`;
