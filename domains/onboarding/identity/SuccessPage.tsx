import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { CenteredPage } from './CenteredPage';
import { successMessages as messages } from './messages';
import { useLeaveCheck } from './useLeaveCheck';
import { useRefusal } from './useRefusal';

/** Tells the customer that their document is being checked, and that an e-mail will say how it went. */
export function SuccessPage() {
  const leave = useLeaveCheck();
  useRefusal();
  return (
    <CenteredPage>
      <Icon name="DocumentMagnifyingGlass" size={76} color="green" colorMode="dark" />
      <FormattedMessage {...messages.title} type="Title1" center mv="m" role="heading" />
      <FormattedMessage {...messages.line1} color="darkGrey" center mb="m" />
      <FormattedMessage {...messages.line2} color="darkGrey" center mb="l" />
      <Box alignSelf="stretch">
        <Button title={messages.back} onPress={leave} testID="finish-btn" />
      </Box>
    </CenteredPage>
  );
}
