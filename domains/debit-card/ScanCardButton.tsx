import { Icon } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { formMessages } from './messages';

export const ScanCardButton = ({ onPress }: { onPress: () => void }) => (
  <SelectableBox
    onPress={onPress}
    horizontal
    centered
    minHeight={44}
    ph="s"
    borderRadius={10}
    role="button"
    testID="debit-card-form-scan-card-btn"
  >
    <FormattedMessage {...formMessages.scanCard} type="CaptionBold" color="brightBlue" mr="s" />
    <Icon name="Camera" size={22} color="blue" colorMode="light" />
  </SelectableBox>
);
