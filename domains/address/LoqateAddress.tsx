import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useFormContext } from 'react-hook-form';
import type { MessageDescriptor } from 'react-intl';
import { Platform } from 'react-native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { HitRoom } from '@/shared/ui/controls/HitRoom';
import { TextInput } from '@/shared/ui/forms/TextInput';
import { Box } from '@/shared/ui/layout/Box';
import { SelectableBox } from '@/shared/ui/layout/SelectableBox';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { StyledText } from '@/shared/ui/text/StyledText';
import type { TextValue } from '@/shared/ui/text/TextValue';
import { baseColors } from '@/shared/ui/theme/colors';
import type { AddressFormValues } from './addressForm';
import { messages } from './messages';
import { useChosenAddress } from './useChosenAddress';

interface LoqateAddressProps extends ComponentProps<typeof Box> {
  title: MessageDescriptor;
  inputPlaceholder?: TextValue;
  onEdit: () => void;
}

/** With a keyboard, who only passes by isn't taken away. */
const whenEntered = (open: () => void) =>
  Platform.OS === 'web' ? { onClick: open, onSubmitEditing: open, onChanged: open } : { onFocus: open };

/** The address of a form, within its provider: shown with a way to change it, or a field that leads to the search. */
export function LoqateAddress({ title, inputPlaceholder, onEdit, ...box }: LoqateAddressProps) {
  const { navigate } = useNavigation();
  const { control } = useFormContext<AddressFormValues>();
  const label = useChosenAddress();

  if (!label) {
    return (
      <TextInput
        control={control}
        name="addressSearch"
        placeholder={inputPlaceholder}
        showSoftInputOnFocus={false}
        {...whenEntered(() => navigate(RouteNames.ADDRESS))}
        testID="loqate-address-search"
      />
    );
  }
  return (
    <Box
      horizontal
      p="m"
      borderRadius={10}
      overflow="hidden"
      backgroundColor={baseColors.lightGrey}
      testID="loqate-address-details"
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
        trackingContext="loqate_address_edit"
      >
        <HitRoom />
        <FormattedMessage {...messages.edit} type="CaptionBold" color="blue" colorMode="light" />
      </SelectableBox>
    </Box>
  );
}
