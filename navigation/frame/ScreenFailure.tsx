import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { SplashRelease } from './SplashRelease';

interface ScreenFailureProps {
  onRetry: () => void;
  onBack?: () => void;
}

/** Stands in place of a screen that can't be shown. */
export const ScreenFailure = ({ onRetry, onBack }: ScreenFailureProps) => (
  <ScreenBox colorMode="light" expanded p="l" insetTopEnabled insetBottomEnabled>
    <SplashRelease />
    <Box expanded centered justifyContent="center" role="alert">
      <Icon name="Tools" color="green" colorMode="light" size={48} />
      <FormattedMessage {...messages.title} type="Title1" mv="l" center role="heading" />
      <FormattedMessage {...messages.description} color="darkGrey" center />
    </Box>
    <Button title={commonMessages.tryAgain} onPress={onRetry} testID="screen-retry-btn" />
    {onBack && (
      <Button title={messages.goBack} variant="secondary" mt="m" onPress={onBack} testID="screen-back-btn" />
    )}
  </ScreenBox>
);
