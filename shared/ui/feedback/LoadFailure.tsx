import type { MessageDescriptor } from 'react-intl';
import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '../controls/Button';
import { Box } from '../layout/Box';
import { FormattedMessage } from '../text/FormattedMessage';

interface LoadFailureProps {
  message?: MessageDescriptor;
  onRetry: () => void;
}

/** Stands where something was to come. */
export const LoadFailure = ({ message = commonMessages.genericErrorMessage, onRetry }: LoadFailureProps) => (
  <Box gap={16} role="alert">
    <FormattedMessage {...message} color="darkGrey" center />
    <Button title={commonMessages.tryAgain} variant="secondary" onPress={onRetry} testID="retry-button" />
  </Box>
);
