import type { ComponentProps } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { colors } from '@/shared/theme/colors';
import { HitRoom } from '@/ui/controls/HitRoom';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';

interface AddressDetailsProps extends ComponentProps<typeof Box> {
  title: MessageDescriptor;
  /** The address, one line below the other. */
  label: string;
  /** The text of the button for choosing another address. */
  editTitle: MessageDescriptor;
  onEdit: () => void;
  /** The name of the analytics event for a press on that button begins with this. */
  trackingContext?: string;
}

/** The address that was chosen, with a way to change it. */
export const AddressDetails = ({
  title,
  label,
  editTitle,
  onEdit,
  trackingContext,
  ...box
}: AddressDetailsProps) => (
  <Box
    horizontal
    p="m"
    borderRadius={10}
    overflow="hidden"
    backgroundColor={colors.lightGrey}
    testID="address-details"
    {...box}
  >
    <Box expanded>
      <FormattedMessage {...title} type="CaptionBold" mb="xs" />
      <StyledText type="Caption">{label}</StyledText>
    </Box>
    <SelectableBox
      onPress={onEdit}
      role="button"
      alignSelf="flex-start"
      ml="s"
      testID="edit-address"
      trackingContext={trackingContext}
    >
      <HitRoom />
      <FormattedMessage {...editTitle} type="CaptionBold" color="blue" colorMode="light" />
    </SelectableBox>
  </Box>
);
