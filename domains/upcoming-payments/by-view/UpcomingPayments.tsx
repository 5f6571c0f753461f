import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { PayNowBottomSheet } from '@/domains/pay-now/PayNowBottomSheet';
import { upcomingPurchasesPayNowCommonTrackingProps } from '@/domains/pay-now/trackingProps';
import { mixpanelTrack } from '@/services/analytics';
import {
  getInstalmentsTotalDueAmount,
  getInstalmentsWithoutOverdue,
  type InstalmentDaySection,
} from '@/shared/domain/purchaseLists';
import {
  getButtonTappedProperties,
  TrackingContext,
  TrackingEventType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { trackCalendarTap } from '../calendar/trackCalendarTap';
import { upcomingMessages as messages } from '../messages';
import { PayBar } from '../PayBar';
import { type ListedDay, UpcomingList } from '../UpcomingList';
import { usePayOffered } from '../usePayOffered';
import { CalendarViewTypePickerBottomSheet } from './CalendarViewTypePickerBottomSheet';
import { daysInView } from './calendarView';
import { PaymentsCalendar } from './PaymentsCalendar';
import { UpcomingPaymentEntry } from './UpcomingPaymentEntry';
import { useCalendarView } from './useCalendarView';

/** Lists all overdue instalments, then those due in the time frame that the customer has chosen. */
export function UpcomingPayments({ today }: { today: string }) {
  const navigation = useNavigation();
  const view = useCalendarView(today);
  const { viewType, instalments } = view;
  const shown = daysInView(view);
  const isPayOffered = usePayOffered();
  const isPaying = useSelector(payNowLoadingSelector);
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const {
    sheetModalRef: pickerRef,
    handleOpen: openPicker,
    handleClose: closePicker,
  } = useBottomSheetModalBehaviour();

  const openPayment = () => {
    handleOpen();
    mixpanelTrack(MAKE_A_PAYMENT, {
      variant: viewType,
      event_type: TrackingEventType.MODAL_VIEW,
      ...upcomingPurchasesPayNowCommonTrackingProps,
    });
  };
  const chooseTimeFrame = () => {
    trackCalendarTap(TrackingContext.CALENDAR_SELECT, viewType);
    openPicker();
  };

  return (
    <>
      <UpcomingList
        today={today}
        days={[
          ...instalments.filter(hasOverdue).map((section) => toListedDay(section, 'overdue')),
          ...getInstalmentsWithoutOverdue(shown).map((section) => toListedDay(section, 'upcoming')),
        ]}
        header={
          <PaymentsCalendar
            view={view}
            totalDueAmount={getInstalmentsTotalDueAmount(shown)}
            handleOpenBottomSheet={chooseTimeFrame}
          />
        }
        renderItem={(instalment, place) => (
          <UpcomingPaymentEntry
            {...place}
            instalment={instalment}
            onPress={(transactionId) => navigation.navigate(RouteNames.PAYMENT_DETAILS, { transactionId })}
          />
        )}
      />
      {isPayOffered && instalments.length > 0 && (
        <PayBar
          title={messages.makeAPayment}
          disabled={isPaying}
          onPress={openPayment}
          tracking={getButtonTappedProperties({
            event_name: TrackingContext.MAKE_A_PAYMENT,
            variant: viewType,
            ...upcomingPurchasesPayNowCommonTrackingProps,
          })}
        />
      )}
      {isPayOffered && <PayNowBottomSheet ref={sheetModalRef} onOpen={openPayment} onClose={handleClose} />}
      <CalendarViewTypePickerBottomSheet ref={pickerRef} onClose={closePicker} />
    </>
  );
}

const MAKE_A_PAYMENT = `${TrackingScreenName.PURCHASE_UPCOMING}_${TrackingContext.MAKE_A_PAYMENT}`;

const hasOverdue = ({ data }: InstalmentDaySection) => data.some(({ missedPayment }) => missedPayment);

/** A day on which only some instalments are overdue stands in both parts of the list, under different keys. */
const toListedDay = ({ key, data }: InstalmentDaySection, part: string): ListedDay => ({
  key: `${part} ${key}`,
  day: key,
  data,
});
