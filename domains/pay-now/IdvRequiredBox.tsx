import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { idvMessages as messages } from './messages';

interface IdvRequiredBoxProps {
  onClose: () => void;
  testId?: string;
}

/** Takes the place of a payment until the customer has proved their identity. */
export function IdvRequiredBox({ onClose, testId = 'idv-required-box' }: IdvRequiredBoxProps) {
  const prove = () => {
    onClose();
    navigate(...destinations.identityCheck);
  };
  return (
    <Box m="m" gap={24} testID={testId}>
      <FormattedMessage {...messages.verifyID} type="Title3" center role="heading" />
      <FormattedMessage {...messages.accountNearlySetUp} color="darkGrey" center />
      <Button title={messages.goToOnfido} onPress={prove} testID="go-to-onfido-button" />
    </Box>
  );
}
