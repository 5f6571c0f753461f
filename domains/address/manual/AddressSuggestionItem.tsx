import { colors } from '@/shared/theme/colors';
import { HitRoom } from '@/ui/controls/HitRoom';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';

interface AddressSuggestionItemProps {
  label: string;
  onSelect?: () => void;
}

export const AddressSuggestionItem = ({ label, onSelect }: AddressSuggestionItemProps) => (
  <Box horizontal alignItems="center" mt="s" p="m" borderRadius={10} backgroundColor={colors.lightGrey}>
    <Box expanded>
      <StyledText type="Caption" color="slate">
        {label}
      </StyledText>
    </Box>
    {onSelect && (
      <SelectableBox
        role="button"
        ml="s"
        onPress={onSelect}
        accessibilityLabel={`Select ${label}`}
        testID="address-suggestion-item-select-btn"
      >
        <HitRoom />
        <FormattedMessage {...messages.select} type="SubheadlineBold" color="blue" />
      </SelectableBox>
    )}
  </Box>
);
