import { useForm } from 'react-hook-form';
import { useSelector } from 'react-redux';
import { forgetEntryIn } from '@/session/secureEntries';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { Button } from '@/ui/controls/Button';
import { FormScreen } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

const ENTRIES = [
  {
    heading: 'Device Token',
    field: 'deviceTokenEmail',
    entry: StorageKey.DEVICE_TOKEN,
    testID: 'clear-token-button',
  },
  {
    heading: 'Passcode',
    field: 'passcodeEmail',
    entry: StorageKey.PASSCODE,
    testID: 'clear-passcode-button',
  },
] as const;

/** Deletes one customer's device token or passcode from the device, for the mocked country if there is one. */
export function PlaygroundClearSecureStoreScreen() {
  const country = useSelector(appSafeCountrySelector);
  const { control, getValues } = useForm({ defaultValues: { deviceTokenEmail: '', passcodeEmail: '' } });

  return (
    <FormScreen>
      <StyledText type="LargeTitle" role="heading" mv="m">
        Clear Secure Store
      </StyledText>
      {ENTRIES.map(({ heading, field, entry, testID }) => {
        const clear = () => forgetEntryIn(country, getValues(field), entry);
        return (
          <Box key={field} mb="l">
            <StyledText type="Title3" role="heading" mb="s">
              {heading}
            </StyledText>
            <TextInput
              control={control}
              name={field}
              placeholder="Email"
              keyboardType="email-address"
              autoCorrect={false}
              returnKeyType="done"
              onSubmitEditing={clear}
              testID={field}
            />
            <Button title="Clear" variant="secondary" mt="s" onPress={clear} testID={testID} />
          </Box>
        );
      })}
    </FormScreen>
  );
}
