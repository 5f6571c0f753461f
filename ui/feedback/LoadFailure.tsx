import type { MessageDescriptor } from 'react-intl';
import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '../controls/Button';
import { Box } from '../layout/Box';
import { FormattedMessage } from '../text/FormattedMessage';

interface LoadFailureProps {
  message?: MessageDescriptor;
  /** Fills its parent with the message in the middle. */
  fullscreen?: boolean;
  onRetry: () => void;
}

/** Takes the place of what could not be loaded, and lets the customer try again. */
export function LoadFailure({
  message = commonMessages.genericErrorMessage,
  fullscreen = false,
  onRetry,
}: LoadFailureProps) {
  const failure = (
    <Box gap={16}>
      <FormattedMessage {...message} color="darkGrey" center role="alert" />
      <Button title={commonMessages.tryAgain} variant="secondary" onPress={onRetry} testID="retry-button" />
    </Box>
  );
  if (!fullscreen) return failure;
  return (
    <Box expanded justifyContent="center" p="l" colorMode="light">
      {failure}
    </Box>
  );
}
