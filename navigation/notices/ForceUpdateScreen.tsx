import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { getUpdate } from './getUpdate';
import { messages } from './messages';
import { Notice } from './Notice';

export const ForceUpdateScreen = () => (
  <Notice>
    <Box expanded justifyContent="center">
      <FormattedMessage {...messages.updateTitle} type="LargeTitle" center mb="l" role="heading" />
      <FormattedMessage {...messages.updateDescription} color="darkGrey" center />
    </Box>
    <Button title={messages.updateButton} testID="update-btn" onPress={getUpdate} />
  </Notice>
);
