import { ScrollView } from 'react-native';
import { colors } from '@/shared/theme/colors';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { patriotActMessages as messages } from './messages';

/** A notice that US law requires for every new customer. */
export const PatriotActModal = ({ onClose }: { onClose: () => void }) => (
  <Box p="m" pb="xl" flexShrink={1} backgroundColor={colors.lightGrey} borderRadius={10}>
    <Box alignItems="flex-end">
      <TouchableIcon
        iconName="Close"
        size={14}
        color="slate"
        colorMode="dark"
        testID="patriot-act-modal-close-btn"
        accessibilityLabel="Close"
        onPress={onClose}
      />
    </Box>
    <ScrollView alwaysBounceVertical={false} style={{ flexGrow: 0 }}>
      <FormattedMessage {...messages.title} type="Title3" center mv="m" role="heading" />
      <FormattedMessage {...messages.body} type="Caption" center />
    </ScrollView>
  </Box>
);
