import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { COUNTRY_NAME, CountryCode } from '@/shared/domain/country';
import { setAppCountry } from '@/state/app/actions';
import { useCountry } from '@/state/app/useCountry';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { DropdownPicker } from '@/ui/forms/DropdownPicker';
import type { PickerHandle } from '@/ui/forms/pickerTypes';
import type { IconName } from '@/ui/icons/Icon';

const countries = [CountryCode.GB, CountryCode.US].map((value) => ({ value, label: COUNTRY_NAME[value] }));

const flagIcons: Record<CountryCode, IconName> = {
  [CountryCode.GB]: 'CircleGB',
  [CountryCode.IE]: 'CircleIE',
  [CountryCode.US]: 'CircleUS',
};

/** The flag of the app's country. A tap on it lets the customer choose another. */
export function OnboardingCountryPicker() {
  const dispatch = useDispatch();
  const { countryCode, alphaCode } = useCountry();
  const { control } = useForm({ values: { country: countryCode } });
  const picker = useRef<PickerHandle>(null);

  const changeCountry = (country: string) => {
    mixpanelTrack('change_country', { id: alphaCode });
    dispatch(setAppCountry(country as CountryCode));
  };
  return (
    <>
      <TouchableIcon
        iconName={flagIcons[countryCode]}
        size={24}
        colorMode="light"
        hitSlop={REACH}
        testID="nav-header-country-picker-btn"
        accessibilityLabel={`Circle ${alphaCode} Flag`}
        onPress={() => picker.current?.show()}
      />
      <DropdownPicker
        ref={picker}
        control={control}
        name="country"
        items={countries}
        containerStyle={{ display: 'none' }}
        testID="country-picker"
        onValueChange={changeCountry}
      />
    </>
  );
}

const REACH = { top: 8, bottom: 8, left: 8, right: 8 };
