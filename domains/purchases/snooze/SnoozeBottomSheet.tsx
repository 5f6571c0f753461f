import type { ComponentProps, RefObject } from 'react';
import { mixpanelTrack } from '@/services/analytics';
import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingAction, TrackingItem, type TrackingScreenName } from '@/shared/domain/tracking';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { commonTrackingParams } from './commonTrackingParams';
import { SnoozeOffer } from './SnoozeOffer';
import { useLateOutcome } from './useLateOutcome';

interface SnoozeBottomSheetProps extends Omit<ComponentProps<typeof BottomSheetModal>, 'children' | 'ref'> {
  ref: RefObject<BottomSheetHandle | null>;
  /** The purchase that is snoozed. */
  transaction: Transaction | undefined;
  /** The screen that holds the sheet. The names of the analytics events begin with it. */
  trackingScreenName: TrackingScreenName;
}

/** Postpones all remaining payments of a purchase, or only the next one, by four days. */
export function SnoozeBottomSheet({
  ref,
  transaction,
  trackingScreenName,
  onDismiss,
  ...sheet
}: SnoozeBottomSheetProps) {
  const tellLater = useLateOutcome();
  const dismissed = () => {
    mixpanelTrack(`${trackingScreenName}_snooze_${TrackingItem.MODAL}_${TrackingAction.DISMISSED}`, {
      screen_name: trackingScreenName,
      ...commonTrackingParams,
    });
    if (transaction) tellLater(transaction.currency);
    onDismiss?.();
  };
  return (
    <BottomSheetModal ref={ref} {...sheet} onDismiss={dismissed}>
      {transaction && (
        <SnoozeOffer
          key={transaction.gpsTransactionId}
          transaction={transaction}
          trackingScreenName={trackingScreenName}
          onClose={() => ref.current?.dismiss()}
        />
      )}
    </BottomSheetModal>
  );
}
