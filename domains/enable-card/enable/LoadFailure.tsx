import type { MessageDescriptor } from 'react-intl';
import { Button } from '@/shared/ui/controls/Button';
import { Box } from '@/shared/ui/layout/Box';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { screenMessages as messages } from './messages';

interface LoadFailureProps {
  message: MessageDescriptor;
  onRetry: () => void;
}

/** Stands where something was to come. */
export const LoadFailure = ({ message, onRetry }: LoadFailureProps) => (
  <Box gap={16} role="alert">
    <FormattedMessage {...message} color="darkGrey" center />
    <Button
      title={messages.tryAgain}
      variant="secondary"
      onPress={onRetry}
      testID="enable-card-retry-button"
    />
  </Box>
);
