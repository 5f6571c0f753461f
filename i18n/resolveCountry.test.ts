import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import { CountryCode } from '@/shared/domain/country';
import { resolveCountry } from './resolveCountry';

jest.mock('expo-localization', () => ({ getLocales: jest.fn(), getCalendars: jest.fn() }));

const { GB, IE, US } = CountryCode;

test.each([
  [undefined, 'ios', 'US', 'America/Denver', US],
  [undefined, 'ios', 'GB', 'Europe/London', GB],
  [undefined, 'ios', 'IE', 'Europe/Dublin', GB],
  [undefined, 'ios', null, 'Europe/London', GB],
  [IE, 'ios', 'US', 'America/Denver', IE],
  // An American who visits Britain. On Android, their phone can't be told from a British one set to American English.
  [undefined, 'ios', 'US', 'Europe/London', US],
  [undefined, 'android', 'US', 'Europe/London', GB],
  [undefined, 'android', 'US', 'America/Denver', US],
])(
  'with the stored country %s on %s of region %s in %s the app starts in %s',
  (stored, os, region, timeZone, country) => {
    jest.replaceProperty(Platform, 'OS', os as typeof Platform.OS);
    jest.mocked(getLocales).mockReturnValue([{ regionCode: region }] as never);
    jest.mocked(getCalendars).mockReturnValue([{ timeZone }] as never);
    expect(resolveCountry(stored)).toBe(country);
  },
);
