import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { messages } from './messages';

/** Starts a purchase that isn't tied to one shop. */
export const AnywhereButton = ({ onAnywhere }: { onAnywhere: () => void }) => (
  <Box colorMode="light" ph="m">
    <Button
      title={messages.varboAnywhere}
      titleType="SubheadlineBold"
      onPress={onAnywhere}
      testID="storefront-try-anywhere-btn"
      tracking={{ eventName: 'storefront_anywhere_banner_pressed' }}
    />
  </Box>
);
