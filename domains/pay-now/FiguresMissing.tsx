import { useEffect } from 'react';
import { toast } from '@/shared/device/toast';
import { Button } from '@/ui/controls/Button';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { payNowMessages as messages } from './messages';

interface FiguresMissingProps {
  hasFailed: boolean;
  isUpToDate: boolean;
  onRetry: () => void;
  onClose: () => void;
}

/** Stands where there is nothing to pay: not yet, not without an answer, or not any more. */
export function FiguresMissing({ hasFailed, isUpToDate, onRetry, onClose }: FiguresMissingProps) {
  // The toast would lie over what says the same here.
  useEffect(() => {
    if (hasFailed) toast.hide();
  }, [hasFailed]);

  if (hasFailed) {
    return (
      <Box minHeight={200}>
        <LoadFailure fullscreen onRetry={onRetry} />
      </Box>
    );
  }
  if (!isUpToDate) {
    return (
      <Box minHeight={200}>
        <LoadingIndicator fullscreen />
      </Box>
    );
  }
  return (
    <Box m="m" gap={24}>
      <FormattedMessage {...messages.nothingToPay} type="Title3" center role="heading" />
      <Button title={messages.done} onPress={onClose} testID="done-button" />
    </Box>
  );
}
