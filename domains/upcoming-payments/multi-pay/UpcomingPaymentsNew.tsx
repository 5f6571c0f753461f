import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { useCardRelink } from '@/domains/pay-now/buttons/useCardRelink';
import { PayNowBottomSheetNew } from '@/domains/pay-now/PayNowBottomSheetNew';
import { upcomingPurchasesPayNowCommonTrackingProps } from '@/domains/pay-now/trackingProps';
import { formatCurrency } from '@/shared/domain/money';
import { PaymentOptionsMultiple } from '@/shared/domain/payment';
import type { DueInstalment } from '@/shared/domain/purchaseLists';
import { getButtonTappedProperties, TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { payNowLoadingSelector, payNowOptionSelectedSelector } from '@/state/spend/payNow/selectors';
import { SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { PayBar } from '../PayBar';
import { UpcomingList } from '../UpcomingList';
import { usePayOffered } from '../usePayOffered';
import { EmptyList } from './EmptyList';
import { MultiPayCalendar } from './MultiPayCalendar';
import { listMessages as messages } from './messages';
import { PaymentEntryItem } from './PaymentEntryItem';
import { useMultiPay } from './useMultiPay';

/** What is due in the next days, or in a period that the customer picks. All that they tick is paid in one payment. */
export function UpcomingPaymentsNew({ today }: { today: string }) {
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const { sheetModalRef, sheetModalVisible, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const { days, ticks, order, instalments, tabs, activeFilter, chooseFilter, title, period } = useMultiPay(
    today,
    sheetModalVisible,
  );
  const { amount, currency } = order;
  const isPayOffered = usePayOffered();
  const isPaying = useSelector(payNowLoadingSelector);
  const keptOption = useSelector(payNowOptionSelectedSelector);
  const { needToLinkCardAgain, isLoading, refreshRelinkCardCheck, linkCardAgain } = useCardRelink();
  // The customer may have linked the card again since this screen was last in front.
  useFocusEffect(refreshRelinkCardCheck);

  const openDetails = ({ transactionId }: DueInstalment) =>
    navigation.navigate(RouteNames.PAYMENT_DETAILS, { transactionId });
  const pay = () => {
    // While the card is being checked, the last answer may be wrong. The sheet waits for the new one.
    if (needToLinkCardAgain && !isLoading) {
      linkCardAgain(SEVERAL_PURCHASES, PaymentOptionsMultiple.PaySelectedPeriod);
    } else handleOpen();
  };
  const reopen = () => {
    if (keptOption === PaymentOptionsMultiple.PayOverdue) ticks.tickOverdue();
    handleOpen();
  };

  return (
    <>
      <UpcomingList
        today={today}
        days={days}
        onRefresh={refreshRelinkCardCheck}
        header={
          <MultiPayCalendar
            today={today}
            currency={currency}
            tabs={tabs}
            activeTab={activeFilter}
            onActiveTabChange={chooseFilter}
            header={title}
            period={period}
            instalments={instalments}
          />
        }
        empty={<EmptyList />}
        renderItem={(instalment, place) => (
          <PaymentEntryItem
            {...place}
            upcomingItem={instalment}
            currency={currency}
            itemCheckedStatus={ticks.isTicked(instalment)}
            onChange={ticks.toggle}
            onPress={openDetails}
          />
        )}
      />
      {isPayOffered && instalments.length > 0 && (
        <PayBar
          title={
            amount > 0
              ? formatMessage(messages.makeAPaymentOfAmount, { amount: formatCurrency(currency, amount) })
              : messages.selectInstalmentsToPay
          }
          disabled={amount === 0 || isPaying}
          activity={isPaying}
          onPress={pay}
          tracking={MAKE_A_PAYMENT}
        />
      )}
      {isPayOffered && (
        <PayNowBottomSheetNew ref={sheetModalRef} order={order} onOpen={reopen} onClose={handleClose} />
      )}
    </>
  );
}

const MAKE_A_PAYMENT = getButtonTappedProperties({
  event_name: TrackingContext.MAKE_A_PAYMENT,
  ...upcomingPurchasesPayNowCommonTrackingProps,
});
