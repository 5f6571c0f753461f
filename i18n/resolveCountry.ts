import { deviceInfo } from '@/platform/deviceInfo';
import { CountryCode } from '@/shared/domain/country';

/** The stored country, else that of the device's region where it is one that a customer can start in. */
export function resolveCountry(storedCountry: CountryCode | undefined): CountryCode {
  if (storedCountry) return storedCountry;
  return deviceInfo.getRegion() === 'US' ? CountryCode.US : CountryCode.GB;
}
