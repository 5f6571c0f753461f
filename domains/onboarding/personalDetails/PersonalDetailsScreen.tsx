import { useNavigation } from '@react-navigation/native';
import { FormProvider } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { LoqateAddress } from '@/domains/address/LoqateAddress';
import { CountryCode } from '@/shared/domain/country';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { Button } from '@/ui/controls/Button';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { DATE_SHAPE } from '@/ui/forms/mask';
import { TextInput } from '@/ui/forms/TextInput';
import { useLoaderShown } from '@/ui/hooks/useLoaderShown';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { messages } from './messages';
import { usePersonalDetails } from './usePersonalDetails';

export function PersonalDetailsScreen() {
  const { navigate } = useNavigation();
  const { countryCode } = useCountry();
  const { form, submit, isLoading } = usePersonalDetails();
  const { control, formState, getValues, setFocus } = form;
  const { errors, touchedFields, isValid } = formState;
  useAppsFlyerEvent('app_personal_details_page');

  /** Only a touched field shows its error: choosing an address also checks the fields that are still empty. */
  const fieldOf = (name: 'firstName' | 'lastName' | 'dateOfBirth') => ({
    control,
    name,
    errorMessage: touchedFields[name] ? errorMessageOf(messages, errors[name]) : undefined,
    editable: !isLoading,
    autoCorrect: false,
    style: ROOM_FOR_ERROR,
  });
  const next = (name: 'lastName' | 'dateOfBirth') =>
    ({
      autoCapitalize: 'words',
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onSubmitEditing: () => setFocus(name),
    }) as const;
  const endTyping = () => {
    Keyboard.dismiss();
    if (!getValues('buildingNumber')) navigate(RouteNames.ADDRESS);
  };

  return (
    <FormScreen
      bounces
      isLoading={useLoaderShown(isLoading)}
      footer={
        <>
          {isValid && (
            <FormattedMessage {...messages.creditCheck} type="BodyBold" center mb="m" testID="credit-check" />
          )}
          <Button
            title={messages.readyToSubmit}
            onPress={submit}
            disabled={!isValid || isLoading}
            testID="send-personal-details-button"
            trackingContext={TrackingContext.PERSONAL_DETAILS_SUBMIT}
          />
        </>
      }
    >
      <FormattedMessage {...messages.title} type="LargeTitle" center mv="m" role="heading" />
      <TextInput
        {...fieldOf('firstName')}
        {...next('lastName')}
        placeholder={messages.firstNamePlaceholder}
        autoComplete="given-name"
        testID="first-name-input"
        trackingContext={TrackingContext.PERSONAL_DETAILS_FIRST_NAME}
      />
      <TextInput
        {...fieldOf('lastName')}
        {...next('dateOfBirth')}
        placeholder={messages.lastNamePlaceholder}
        autoComplete="family-name"
        testID="last-name-input"
        trackingContext={TrackingContext.PERSONAL_DETAILS_LAST_NAME}
      />
      <TextInput
        {...fieldOf('dateOfBirth')}
        placeholder={messages.dobPlaceholder}
        mask={{
          placeholder: countryCode === CountryCode.US ? 'MM/DD/YYYY' : 'DD/MM/YYYY',
          shape: DATE_SHAPE,
        }}
        inputMode="numeric"
        returnKeyType="done"
        onSubmitEditing={endTyping}
        testID="dob-input"
        trackingContext={TrackingContext.PERSONAL_DETAILS_DOB}
      />
      <FormProvider {...form}>
        <LoqateAddress
          title={messages.addressInputTitle}
          inputPlaceholder={messages.addressSearchPlaceholder}
          errorMessage={errorMessageOf(
            messages,
            errors.buildingNumber ?? errors.city ?? errors.state ?? errors.postcode,
          )}
          onEdit={() => navigate(RouteNames.ADDRESS)}
        />
      </FormProvider>
    </FormScreen>
  );
}
