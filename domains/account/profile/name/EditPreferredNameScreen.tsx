import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { Box } from '@/ui/layout/Box';
import { BiometricsCheckModal } from '../check/BiometricsCheckModal';
import { useCustomerPermissions } from '../useCustomerPermissions';
import { messages } from './messages';
import { useEditPreferredName } from './useEditPreferredName';

/** Where customers choose the name by which Varbo addresses them. */
export function EditPreferredNameScreen() {
  const { control, error, isSaving, isVerified, submit, check } = useEditPreferredName();
  useCustomerPermissions();

  return (
    <FormScreen
      overlay={check && <BiometricsCheckModal {...check} />}
      footer={
        <Button
          title={messages.savePersonalDetails}
          onPress={submit}
          activity={useLoaderShown(isSaving)}
          testID="save-personal-details-button"
        />
      }
    >
      <Box pt="m">
        <TextInput
          control={control}
          name="preferredName"
          placeholder={messages.preferredNamePlaceholder}
          errorMessage={errorMessageOf(messages, error)}
          autoFocus
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="name"
          editable={!isVerified}
          returnKeyType="done"
          onSubmitEditing={() => submit()}
          style={ROOM_FOR_ERROR}
          testID="preferred-name-input"
        />
      </Box>
    </FormScreen>
  );
}
