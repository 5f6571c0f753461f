import { useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { TrackingContext } from '@/shared/domain/tracking';
import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { useFocusOnceShown } from '@/ui/forms/useFocusOnceShown';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import { nationalNumber } from './numberSchema';
import { useMobileNumber } from './useMobileNumber';

interface MobileNumberFormProps {
  /** Whether an existing customer changes their number. Otherwise somebody is signing up. */
  isEditMode?: boolean;
}

export function MobileNumberForm({ isEditMode = false }: MobileNumberFormProps) {
  const { formatMessage } = useIntl();
  const field = useRef<TextInputInstance>(null);
  const { control, error, countryCode, countryCallingCode, isLoading, canSubmit, onTyped, submit } =
    useMobileNumber(isEditMode);
  useFocusOnceShown(field);

  return (
    <FormScreen
      isLoading={useLoaderShown(isLoading)}
      footer={
        <Button
          title={messages.next}
          onPress={submit}
          disabled={!canSubmit}
          testID="mobile-number-number-submit-btn"
          trackingContext={TrackingContext.MOBILE_NUMBER}
        />
      }
    >
      {!isEditMode && (
        <FormattedMessage {...messages.title} type="LargeTitle" center mt="m" mb="s" role="heading" />
      )}
      <Box mt="m">
        <TextInput
          ref={field}
          control={control}
          name="phoneNumber"
          placeholder={formatMessage(messages.inputPlaceholder, { countryCallingCode })}
          errorMessage={errorMessageOf(messages, error)}
          onChanged={onTyped}
          transformValue={(typed) => nationalNumber(typed, countryCode)}
          keyboardType="number-pad"
          editable={!isLoading}
          returnKeyType="done"
          onSubmitEditing={() => submit()}
          style={ROOM_FOR_ERROR}
          testID="mobile-number-input"
        />
      </Box>
    </FormScreen>
  );
}
