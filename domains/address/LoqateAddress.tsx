import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useFormContext } from 'react-hook-form';
import type { MessageDescriptor } from 'react-intl';
import { Platform } from 'react-native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import { TextInput } from '@/ui/forms/TextInput';
import type { Box } from '@/ui/layout/Box';
import type { TextValue } from '@/ui/text/TextValue';
import { AddressDetails } from './AddressDetails';
import type { AddressFormValues } from './addressForm';
import { messages } from './messages';
import { useChosenAddress } from './useChosenAddress';

interface LoqateAddressProps extends ComponentProps<typeof Box> {
  title: MessageDescriptor;
  inputPlaceholder?: TextValue;
  onEdit: () => void;
  /** What is wrong with the address that was chosen. */
  errorMessage?: TextValue;
}

/** In a browser the focus alone doesn't open the search: whoever tabs past the field stays on the form. */
const whenEntered = (open: () => void) =>
  Platform.OS === 'web' ? { onClick: open, onSubmitEditing: open, onChanged: open } : { onFocus: open };

/** The address in the surrounding form: shown with a way to change it, or a field that opens the search. */
export function LoqateAddress({ title, inputPlaceholder, onEdit, errorMessage, ...box }: LoqateAddressProps) {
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
    <>
      <AddressDetails
        title={title}
        label={label}
        editTitle={messages.edit}
        onEdit={onEdit}
        trackingContext="loqate_address_edit"
        testID="loqate-address-details"
        {...box}
      />
      <FieldCaption errorMessage={errorMessage} />
    </>
  );
}
