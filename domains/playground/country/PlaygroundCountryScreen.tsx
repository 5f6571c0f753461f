import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { cardVault } from '@/platform/cardVault';
import { cardVaultConfiguration } from '@/shared/config/cardVault';
import {
  COUNTRY_CALLING_CODE,
  COUNTRY_NAME,
  COUNTRY_NUMERIC_TO_DEFAULT_LOCALE,
  CountryCode,
} from '@/shared/domain/country';
import { useEnv } from '@/state/app/environment';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { setMockCountry, setMockLocale } from '@/state/mock/actions';
import { mockCountrySelector } from '@/state/mock/selectors';
import { setCountryCode } from '@/state/signUp/actions';
import { DropdownPicker } from '@/ui/forms/DropdownPicker';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { PlaygroundPage } from '../PlaygroundPage';

const countries = Object.values(CountryCode).map((value) => ({ label: COUNTRY_NAME[value], value }));

/** Shows the screens, texts and flags of another country. The data still comes from the customer's own back end. */
export function PlaygroundCountryScreen() {
  const dispatch = useDispatch();
  const appEnv = useEnv();
  const appCountry = useSelector(appSafeCountrySelector);
  const isMocked = useSelector(mockCountrySelector) !== null;
  const { control } = useForm({ values: { country: appCountry } });

  useEffect(() => {
    cardVault.initialize(cardVaultConfiguration({ appEnv, appCountry }));
  }, [appEnv, appCountry]);

  const mock = (value: string) => {
    const country = value as CountryCode;
    dispatch(setMockCountry(country));
    dispatch(setCountryCode(COUNTRY_CALLING_CODE[country]));
    dispatch(setMockLocale(COUNTRY_NUMERIC_TO_DEFAULT_LOCALE[country]));
  };
  return (
    <PlaygroundPage title="Country Settings">
      <DropdownPicker
        control={control}
        name="country"
        items={countries}
        placeholder="Country"
        onValueChange={mock}
        testID="playground-country"
      />
      <Box colorMode="dark" borderRadius={10} p="m">
        <StyledText color="white">
          {'Country mock: '}
          <StyledText type="BodyBold" color={isMocked ? 'green' : 'amber'} colorMode="dark">
            {isMocked ? 'enabled' : 'disabled'}
          </StyledText>
        </StyledText>
      </Box>
    </PlaygroundPage>
  );
}
