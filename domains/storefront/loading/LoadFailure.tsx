import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '@/shared/ui/controls/Button';
import { Box } from '@/shared/ui/layout/Box';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { messages } from './messages';

/** Stands where shops were to come. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box colorMode="light" centered p="l" role="alert">
    <FormattedMessage {...messages.failure} color="darkGrey" center mb="m" />
    <Button
      title={commonMessages.tryAgain}
      variant="secondary"
      onPress={onRetry}
      testID="storefront-retry-btn"
    />
  </Box>
);
