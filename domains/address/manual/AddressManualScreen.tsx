import { useRouteParams } from '@/shared/navigation/routeParams';
import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { Box } from '@/ui/layout/Box';
import { messages as stackMessages } from '../messages';
import { ScreenTitle } from '../ScreenTitle';
import { americanRules, britishRules } from './fieldRules';
import { messages } from './messages';
import { StatePicker } from './StatePicker';
import { type ManualFields, useManualAddress } from './useManualAddress';
import { useSuggestions } from './useSuggestions';

/** Where customers type their address. */
export function AddressManualScreen() {
  const { domain, sub_feature } = useRouteParams<'AddressManualPage'>();
  const { control, errors, setFocus, isAmerican, isLoading, submit, keepTyped, returnWithAddress } =
    useManualAddress();
  const rules = isAmerican ? americanRules : britishRules;
  useSuggestions({ onIgnore: keepTyped, onChosen: returnWithAddress });

  const next = (field: keyof ManualFields) =>
    ({
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => setFocus(field),
    }) as const;

  const postcodeField = (
    <TextInput
      control={control}
      name="postcode"
      placeholder={messages.postcode}
      errorMessage={errorMessageOf(messages, errors.postcode)}
      returnKeyType="done"
      {...rules.postcode}
      style={ROOM_FOR_ERROR}
      testID="address-postcode-input"
    />
  );

  return (
    <FormScreen
      isLoading={useLoaderShown(isLoading)}
      footer={
        <Button
          title={messages.confirmAddress}
          onPress={submit}
          disabled={isLoading}
          testID="address-manual-submit"
          trackingProperties={{
            event_name: 'manual_address_entry_next',
            domain,
            screen_name: 'manual_address_entry',
            sub_feature,
          }}
        />
      }
    >
      <Box pt="m">
        <ScreenTitle title={stackMessages.manualTitle} testID="address-manual-title" />
        <TextInput
          control={control}
          name="buildingNumber"
          placeholder={messages.addressLine1}
          errorMessage={errorMessageOf(messages, errors.buildingNumber)}
          {...next('street')}
          {...rules.buildingNumber}
          style={ROOM_FOR_ERROR}
          testID="address-building-number-input"
        />
        <TextInput
          control={control}
          name="street"
          placeholder={messages.addressLine2}
          {...next('city')}
          {...rules.street}
          style={ROOM_FOR_ERROR}
          testID="address-street-input"
        />
        <Box horizontal gap={8}>
          <Box expanded>
            <TextInput
              control={control}
              name="city"
              placeholder={messages.cityTown}
              errorMessage={errorMessageOf(messages, errors.city)}
              {...(isAmerican ? {} : next('postcode'))}
              {...rules.city}
              style={ROOM_FOR_ERROR}
              testID="address-city-input"
            />
          </Box>
          <Box expanded>
            {isAmerican ? (
              <StatePicker control={control} errorMessage={errorMessageOf(messages, errors.state)} />
            ) : (
              postcodeField
            )}
          </Box>
        </Box>
        {isAmerican && (
          <Box horizontal gap={8}>
            <Box expanded>{postcodeField}</Box>
            <Box expanded />
          </Box>
        )}
      </Box>
    </FormScreen>
  );
}
