import { deviceInfo } from '@/platform/deviceInfo';
import { CountryCode } from '@/shared/domain/country';

/** The stored country. Without one, the app starts in the US if that is the device's region, and else in Britain. */
export function resolveCountry(storedCountry: CountryCode | undefined): CountryCode {
  if (storedCountry) return storedCountry;
  return deviceInfo.getRegion() === 'US' ? CountryCode.US : CountryCode.GB;
}
