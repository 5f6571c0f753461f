import type { CountryAlpha2, CountryCode, Currency } from '../shared/domain/country.ts';

export type Country = CountryAlpha2;

/** Ireland is served by the British hosts. */
export type HostCountry = Exclude<Country, 'IE'>;

interface CountryFacts {
  name: string;
  numericCode: CountryCode;
  iso3: string;
  callingCode: string;
  currency: Currency;
  host: HostCountry;
}

export const COUNTRIES: Record<Country, CountryFacts> = {
  GB: {
    name: 'United Kingdom',
    numericCode: '826',
    iso3: 'GBR',
    callingCode: '44',
    currency: 'GBP',
    host: 'GB',
  },
  IE: { name: 'Ireland', numericCode: '372', iso3: 'IRL', callingCode: '353', currency: 'EUR', host: 'GB' },
  US: {
    name: 'United States',
    numericCode: '840',
    iso3: 'USA',
    callingCode: '1',
    currency: 'USD',
    host: 'US',
  },
};

export function countryByCode(numericCode: string): Country | undefined {
  return (Object.keys(COUNTRIES) as Country[]).find((key) => COUNTRIES[key].numericCode === numericCode);
}
