import { useState } from 'react';
import { FiguresMissing } from '@/domains/pay-now/FiguresMissing';
import type { Transaction } from '@/shared/domain/customerRecords';
import {
  getButtonTappedProperties,
  TrackingContext,
  type TrackingScreenName,
} from '@/shared/domain/tracking';
import { getTransactionState } from '@/shared/domain/transactionState';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { reachable } from '@/ui/layout/reachable';
import { TapShield } from '@/ui/overlays/TapShield';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { commonTrackingParams } from './commonTrackingParams';
import { snoozeSheetMessages as messages } from './messages';
import { SnoozeBottomSheetBody } from './SnoozeBottomSheetBody';
import { useOfferedPurchase } from './useOfferedPurchase';
import { useSnoozeRequest } from './useSnoozeRequest';

interface SnoozeOfferProps {
  /** The purchase as the screen shows it. */
  transaction: Transaction;
  trackingScreenName: TrackingScreenName;
  onClose: () => void;
}

/** The content of the snooze sheet: first the offer, then the outcome. */
export function SnoozeOffer({ transaction: known, trackingScreenName, onClose }: SnoozeOfferProps) {
  const { snooze, isRunning, isEntireLoan, ...request } = useSnoozeRequest(known.gpsTransactionId);
  const isOffered = !isRunning && !request.outcome;
  const { transaction, isSnoozedElsewhere, isUpToDate, hasFailed, refresh } = useOfferedPurchase(
    known,
    isOffered,
  );
  const outcome = isSnoozedElsewhere ? 'snoozedElsewhere' : request.outcome;
  const { isLastPayment, closedPayment, nextSnoozeDate, lastSnoozeDate } = getTransactionState(transaction);
  const [isNextChosen, setIsNextChosen] = useState(false);
  const snoozeAll = !isLastPayment && !isNextChosen;
  // A date that has only just changed hasn't been read yet.
  const isSettled = useIsSettled(outcome ?? [snoozeAll, nextSnoozeDate, lastSnoozeDate].join(), true);
  // A spinner that turned for only a moment would flicker.
  const isSlow = useIsSettled(isUpToDate, true) && !isUpToDate;

  const tapped = (event_name: TrackingContext) =>
    getButtonTappedProperties({ screen_name: trackingScreenName, event_name, ...commonTrackingParams });

  const gotIt = (
    <Button
      title={messages.snoozeGotIt}
      onPress={onClose}
      settling={!isSettled}
      tracking={tapped(TrackingContext.GOT_IT)}
    />
  );
  const offer = (
    <>
      <Button
        title={snoozeAll ? messages.snoozeEverything : messages.snoozeNow}
        onPress={() => snooze(snoozeAll || isLastPayment)}
        disabled={isRunning}
        settling={!isSettled || !isUpToDate}
        activity={isSlow}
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
          onPress={() => setIsNextChosen(true)}
          tracking={tapped(TrackingContext.SNOOZE_NEXT_INSTALMENT)}
          testID="snooze-modal-button-switch"
        />
      )}
    </>
  );

  if (isOffered && (hasFailed || closedPayment)) {
    return <FiguresMissing hasFailed={hasFailed} isUpToDate onRetry={refresh} onClose={onClose} />;
  }
  return (
    <Box mh="m" mt="m" minHeight={220} testID="snooze-bottom-sheet">
      {/* Stays, unseen, while the request runs: otherwise the sheet would sink, and rise again with the outcome. */}
      <Box flexGrow={1} opacity={isRunning ? 0 : 1} {...reachable(!isRunning)}>
        {!outcome && (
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
          <SnoozeBottomSheetBody
            transaction={transaction}
            snoozeAll={snoozeAll}
            outcome={outcome}
            isEntireLoan={isEntireLoan}
          />
        </Box>
        <Box mb="m">{outcome ? gotIt : offer}</Box>
      </Box>
      {isRunning && (
        <TapShield>
          <LoadingIndicator fullscreen />
        </TapShield>
      )}
    </Box>
  );
}
