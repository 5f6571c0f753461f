import { PayNowBottomSheet } from '@/domains/pay-now/PayNowBottomSheet';
import { paymentDetailsCommonTrackingProps } from '@/domains/pay-now/trackingProps';
import { mixpanelTrack } from '@/services/analytics';
import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { getTransactionState } from '@/shared/domain/transactionState';
import { Button } from '@/ui/controls/Button';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { detailsMessages as messages } from '../messages';

const EVENT = `${TrackingScreenName.TRANSACTION_DETAILS}_${TrackingContext.MAKE_A_PAYMENT}`;

/** Pays a purchase early. */
export function PayNowAction({ transaction }: { transaction: Transaction }) {
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const { owingAmount = 0, displayName: retailer } = transaction;
  const canPay = getTransactionState(transaction).canMakePayment && owingAmount > 0;
  const place = { retailer, ...paymentDetailsCommonTrackingProps };

  const open = () => {
    handleOpen();
    mixpanelTrack(EVENT, { event_type: TrackingEventType.MODAL_VIEW, ...place });
  };

  return (
    <>
      {canPay && (
        <Button
          title={messages.makePayment}
          onPress={open}
          trackingProperties={{ event_name: EVENT, ...place }}
          mt="m"
          mh="m"
          testID="make-payment-button"
        />
      )}
      <PayNowBottomSheet ref={sheetModalRef} transaction={transaction} onOpen={open} onClose={handleClose} />
    </>
  );
}
