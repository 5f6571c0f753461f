import { useSelector } from 'react-redux';
import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingContext, TrackingScreenName } from '@/shared/domain/tracking';
import { getTransactionState } from '@/shared/domain/transactionState';
import { isTransactionSnoozeAllowedSelector } from '@/state/spend/snooze/selectors';
import { useSnoozeConfig } from '@/state/spend/snooze/useSnoozeConfig';
import { Button } from '@/ui/controls/Button';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { commonTrackingParams } from '../../snooze/commonTrackingParams';
import { SnoozeBottomSheet } from '../../snooze/SnoozeBottomSheet';
import { detailsMessages as messages } from '../messages';

const { TRANSACTION_DETAILS } = TrackingScreenName;
const { SNOOZE_NEXT_INSTALMENT, SNOOZE_EVERYTHING } = TrackingContext;

/** Lets the customer postpone the payments of a purchase, if the back end allows it. */
export function SnoozeAction({ transaction }: { transaction: Transaction }) {
  const isEnabled = useSnoozeConfig()?.snoozeEnabled === true;
  const isAllowed = useSelector(isTransactionSnoozeAllowedSelector);
  const { sheetModalRef, handleOpen } = useBottomSheetModalBehaviour();
  const { isLastPayment, closedPayment } = getTransactionState(transaction);
  const event = isLastPayment ? SNOOZE_NEXT_INSTALMENT : SNOOZE_EVERYTHING;

  return (
    <>
      {isEnabled && isAllowed && !closedPayment && (
        <Button
          title={isLastPayment ? messages.snoozeNextInstalment : messages.snoozeEverything}
          variant="secondary"
          onPress={handleOpen}
          trackingProperties={{
            event_name: `${TRANSACTION_DETAILS}_${event}`,
            screen_name: TRANSACTION_DETAILS,
            ...commonTrackingParams,
          }}
          mt="m"
          mh="m"
          testID="snooze-button"
        />
      )}
      <SnoozeBottomSheet
        ref={sheetModalRef}
        transaction={transaction}
        trackingScreenName={TRANSACTION_DETAILS}
      />
    </>
  );
}
