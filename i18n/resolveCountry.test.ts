import { getLocales } from 'expo-localization';
import { CountryCode } from '@/shared/domain/country';
import { resolveCountry } from './resolveCountry';

jest.mock('expo-localization');

const { GB, IE, US } = CountryCode;
const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();

test.each([
  [undefined, 'US', US],
  [undefined, 'GB', GB],
  [undefined, 'IE', GB],
  [undefined, null, GB],
  [IE, 'US', IE],
])(
  'with the stored country %s on a device of region %s the app starts in %s',
  (stored, regionCode, country) => {
    jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
    expect(resolveCountry(stored)).toBe(country);
  },
);
