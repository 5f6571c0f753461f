import { deviceInfo } from '@/platform/deviceInfo';
import { CountryCode } from '@/shared/domain/country';
import { resolveCountry } from './resolveCountry';

const { GB, IE, US } = CountryCode;

test.each([
  [undefined, 'US', US],
  [undefined, 'GB', GB],
  [undefined, 'IE', GB],
  [undefined, null, GB],
  [IE, 'US', IE],
])('with the stored country %s on a device of region %s the app starts in %s', (stored, region, country) => {
  jest.spyOn(deviceInfo, 'getRegion').mockReturnValue(region);
  expect(resolveCountry(stored)).toBe(country);
});
