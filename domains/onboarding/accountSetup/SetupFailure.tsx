import { commonMessages } from '@/i18n/commonMessages';
import { Button } from '@/ui/controls/Button';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

interface SetupFailureProps {
  /** Absent where a second try could apply for credit twice. */
  onRetry?: () => void;
  onLogIn: () => void;
}

/** Says that setting up the account has failed. After logging in, the customer goes on from the step reached last. */
export const SetupFailure = ({ onRetry, onLogIn }: SetupFailureProps) => (
  <ScreenBox colorMode="light" expanded insetBottomEnabled>
    <ScrollableBox flexGrow={1} justifyContent="center" p="l" gap={16}>
      <FormattedMessage {...messages.notFinished} type="Title2" center role="alert" />
      <FormattedMessage {...messages.goesOnFromHere} color="darkGrey" center mb="m" role="alert" />
      {onRetry && <Button title={commonMessages.tryAgain} onPress={onRetry} testID="account-setup-retry" />}
      <Button
        title={messages.logIn}
        variant={onRetry ? 'secondary' : 'primary'}
        onPress={onLogIn}
        testID="account-setup-log-in"
      />
    </ScrollableBox>
  </ScreenBox>
);
