import { useState } from 'react';
import { toast } from '@/shared/device/toast';
import { Button } from '@/ui/controls/Button';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { payNowMessages as messages } from './messages';
import { NextStep } from './NextStep';

interface FiguresMissingProps {
  hasFailed: boolean;
  isUpToDate: boolean;
  onRetry: () => void;
  onClose: () => void;
}

/** Shown instead of a payment while the figures load, when they can't be loaded, and when nothing is left to pay. */
export function FiguresMissing({ hasFailed, isUpToDate, onRetry, onClose }: FiguresMissingProps) {
  // Hides the error toast: it would cover the same message in this sheet.
  useWhen(hasFailed, () => toast.hide());
  // Once the customer has read that nothing is left to pay, that stays while the figures are fetched again.
  const [isKnown, setIsKnown] = useState(isUpToDate);
  if (isUpToDate && !isKnown) setIsKnown(true);
  // "Done" comes up where the button to pay was, so a tap may still be meant for that.
  const isSettled = useIsSettled(isKnown, true);

  if (hasFailed) {
    return (
      <Box minHeight={200} justifyContent="center" p="l">
        <NextStep>
          <LoadFailure onRetry={onRetry} />
        </NextStep>
      </Box>
    );
  }
  if (!isKnown) {
    return (
      <Box minHeight={200}>
        <LoadingIndicator fullscreen />
      </Box>
    );
  }
  return (
    <Box m="m">
      <NextStep>
        <FormattedMessage {...messages.nothingToPay} type="Title3" center role="heading" />
        <Button title={messages.done} onPress={onClose} settling={!isSettled} testID="done-button" />
      </NextStep>
    </Box>
  );
}
