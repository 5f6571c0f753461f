import type { RefObject } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { CalendarViewType } from '@/shared/domain/payment';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { setCalendarViewType } from '@/state/spend/calendar/actions';
import { calendarViewTypeSelector } from '@/state/spend/calendar/selectors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { upcomingScreenCommonTrackingParams } from '../calendar/constants';
import { trackCalendarOption } from '../calendar/trackCalendarOption';
import { calendarMessages, viewMessages } from './messages';

interface CalendarViewTypePickerBottomSheetProps {
  ref: RefObject<BottomSheetHandle | null>;
  onClose: () => void;
}

const OPEN = 0;

/** Lets the customer choose whether the calendar shows all payments, or those of a day, a week or a month. */
export function CalendarViewTypePickerBottomSheet({ ref, onClose }: CalendarViewTypePickerBottomSheetProps) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const current = useSelector(calendarViewTypeSelector);

  const choose = (viewType: CalendarViewType) => {
    dispatch(setCalendarViewType(viewType));
    trackCalendarOption(TrackingContext.CHOOSE_TIMEFRAME_OPTIONS, viewType);
    onClose();
  };
  return (
    <BottomSheetModal
      ref={ref}
      onDismiss={onClose}
      onChange={(index) => index === OPEN && trackView(current)}
    >
      <Box testID="choose-timeframe-bottom-sheet">
        <FormattedMessage
          {...calendarMessages.chooseTimeFrame}
          type="Title3"
          center
          mt="m"
          mb="m"
          role="heading"
        />
        {Object.values(CalendarViewType).map((viewType) => {
          const isCurrent = viewType === current;
          return (
            <RowContainer
              key={viewType}
              role="radio"
              aria-checked={isCurrent}
              onPress={() => choose(viewType)}
              testID={`calendar-timeframe-option-${viewType}`}
            >
              <StyledText expanded>{formatMessage(viewMessages[viewType])}</StyledText>
              <Icon
                name={isCurrent ? 'RadioButtonOn' : 'RadioButtonOff'}
                color={isCurrent ? 'forestGreen' : 'darkGrey'}
                size={24}
              />
            </RowContainer>
          );
        })}
      </Box>
    </BottomSheetModal>
  );
}

const RowContainer = styled(SelectableBox).attrs({ horizontal: true, centered: true, pv: 'l', ph: 'm' })`
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.lightGrey};
  background-color: ${({ theme, 'aria-checked': isCurrent }) =>
    isCurrent ? theme.colors.paleGreen : theme.colors.white};
`;

const trackView = (variant: CalendarViewType) =>
  mixpanelTrack(`${TrackingScreenName.PURCHASE_UPCOMING}_${TrackingContext.CHOOSE_TIMEFRAME}`, {
    event_type: TrackingEventType.MODAL_VIEW,
    screen_name: TrackingScreenName.PURCHASE_UPCOMING,
    variant,
    ...upcomingScreenCommonTrackingParams,
  });
