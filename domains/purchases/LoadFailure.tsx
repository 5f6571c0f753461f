import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '@/shared/ui/controls/Button';
import { Box } from '@/shared/ui/layout/Box';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';

/** Stands where purchases, or one of them, were to come. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box expanded justifyContent="center" gap={16} p="l" colorMode="light" role="alert">
    <FormattedMessage {...commonMessages.genericErrorMessage} color="darkGrey" center />
    <Button
      title={commonMessages.tryAgain}
      variant="secondary"
      onPress={onRetry}
      testID="purchases-retry-button"
    />
  </Box>
);
