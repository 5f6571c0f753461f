import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';

/** Closes the screen. Stands at the top right. */
export const CloseIcon = ({ onPress }: { onPress: () => void }) => (
  <Box alignItems="flex-end" ph="m" pt="m" pb="s">
    <TouchableIcon
      iconName="Close"
      size={20}
      colorMode="dark"
      color="slate"
      hitSlop={5}
      onPress={onPress}
      accessibilityLabel="Close"
      testID="enable-card-screen-close-icon"
    />
  </Box>
);
