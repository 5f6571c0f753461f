import { useState } from 'react';
import type { Transaction } from '@/shared/domain/customerRecords';
import {
  getButtonTappedProperties,
  TrackingContext,
  type TrackingScreenName,
} from '@/shared/domain/tracking';
import { getTransactionState } from '@/shared/domain/transactionState';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { visibleForKeyboard } from '@/ui/layout/visibleForKeyboard';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { commonTrackingParams } from './commonTrackingParams';
import { snoozeSheetMessages as messages } from './messages';
import { SnoozeBottomSheetBody } from './SnoozeBottomSheetBody';
import { useSnoozeRequest } from './useSnoozeRequest';

interface SnoozeOfferProps {
  transaction: Transaction;
  trackingScreenName: TrackingScreenName;
  onClose: () => void;
}

/** The content of the snooze sheet: first the offer, then the outcome. */
export function SnoozeOffer({ transaction, trackingScreenName, onClose }: SnoozeOfferProps) {
  const { isLastPayment } = getTransactionState(transaction);
  const [snoozeAll, setSnoozeAll] = useState(!isLastPayment);
  const { snooze, ...request } = useSnoozeRequest(transaction.gpsTransactionId);
  const { isRunning, outcome } = request;
  const isSettled = useIsSettled(outcome ?? snoozeAll, true);

  const tapped = (event_name: TrackingContext) =>
    getButtonTappedProperties({ screen_name: trackingScreenName, event_name, ...commonTrackingParams });

  const gotIt = (
    <Button
      title={messages.snoozeGotIt}
      onPress={onClose}
      disabled={!isSettled}
      tracking={tapped(TrackingContext.GOT_IT)}
    />
  );
  const offer = (
    <>
      <Button
        title={snoozeAll ? messages.snoozeEverything : messages.snoozeNow}
        onPress={() => snooze(snoozeAll || isLastPayment)}
        disabled={isRunning || !isSettled}
        tracking={tapped(snoozeAll ? TrackingContext.SNOOZE_EVERYTHING : TrackingContext.SNOOZE_NOW)}
        testID="snooze-modal-button"
      />
      {snoozeAll && (
        <FormattedMessage
          {...messages.snoozeNextInstalment}
          type="CaptionBold"
          color="brightBlue"
          center
          pv="m"
          maxFontSizeMultiplier={1.5}
          onPress={() => setSnoozeAll(false)}
          tracking={tapped(TrackingContext.SNOOZE_NEXT_INSTALMENT)}
          testID="snooze-modal-button-switch"
        />
      )}
    </>
  );

  return (
    <Box mh="m" mt="m" minHeight={220} testID="snooze-bottom-sheet">
      {!isRunning && !outcome && (
        <Box horizontal centered justifyContent="center" gap={8}>
          <Icon name="Snooze" size={20} />
          <FormattedMessage
            {...messages.snoozeYourPayment}
            type="Title3"
            center
            role="heading"
            maxFontSizeMultiplier={1.5}
          />
        </Box>
      )}
      <Box flexGrow={1} justifyContent="center" mv="l" gap={16}>
        <SnoozeBottomSheetBody transaction={transaction} snoozeAll={snoozeAll} {...request} />
      </Box>
      <Box mb="m" opacity={isRunning ? 0 : 1} aria-hidden={isRunning} style={visibleForKeyboard(!isRunning)}>
        {outcome ? gotIt : offer}
      </Box>
    </Box>
  );
}
