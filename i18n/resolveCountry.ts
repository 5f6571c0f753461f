import { getLocales } from 'expo-localization';
import { CountryCode } from '@/shared/domain/country';

/** The stored country, else that of the device's region where it is one that a customer can start in. */
export function resolveCountry(storedCountry: CountryCode | undefined): CountryCode {
  if (storedCountry) return storedCountry;
  return getLocales()[0]?.regionCode === 'US' ? CountryCode.US : CountryCode.GB;
}
