/** The countries that Varbo serves, by their numeric ISO 3166 codes. */
export const CountryCode = { GB: '826', IE: '372', US: '840' } as const;
export type CountryCode = (typeof CountryCode)[keyof typeof CountryCode];

export const Currency = { GBP: 'GBP', EUR: 'EUR', USD: 'USD' } as const;
export type Currency = (typeof Currency)[keyof typeof Currency];

export type CountryAlpha2 = 'GB' | 'IE' | 'US';

export const COUNTRY_NUMERIC_TO_ALPHA_CODE: Record<CountryCode, CountryAlpha2> = {
  [CountryCode.GB]: 'GB',
  [CountryCode.IE]: 'IE',
  [CountryCode.US]: 'US',
};
export const COUNTRY_NUMERIC_TO_ALPHA_2_CODE = COUNTRY_NUMERIC_TO_ALPHA_CODE;

export const COUNTRY_NUMERIC_TO_ALPHA_3_CODE = {
  [CountryCode.GB]: 'GBR',
  [CountryCode.IE]: 'IRL',
  [CountryCode.US]: 'USA',
} as const;

export const COUNTRY_NAME = {
  [CountryCode.GB]: 'United Kingdom',
  [CountryCode.IE]: 'Ireland',
  [CountryCode.US]: 'United States',
} as const;

/** Without a plus sign. */
export const COUNTRY_CALLING_CODE = {
  [CountryCode.GB]: '44',
  [CountryCode.IE]: '353',
  [CountryCode.US]: '1',
} as const;

export const COUNTRY_NUMERIC_TO_DEFAULT_LOCALE = {
  [CountryCode.GB]: 'en-GB',
  [CountryCode.IE]: 'en-GB',
  [CountryCode.US]: 'en-US',
} as const;

export const COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY: Record<CountryCode, Currency> = {
  [CountryCode.GB]: Currency.GBP,
  [CountryCode.IE]: Currency.EUR,
  [CountryCode.US]: Currency.USD,
};

export const COUNTRY_ALPHA_2_TO_NUMERIC = {
  GB: CountryCode.GB,
  IE: CountryCode.IE,
  US: CountryCode.US,
} as const;

export const COUNTRY_ALPHA_3_TO_NUMERIC = {
  GBR: CountryCode.GB,
  IRL: CountryCode.IE,
  USA: CountryCode.US,
} as const;

/** Ireland shares the British locale, which leads back to GB. */
export const COUNTRY_LOCALE_TO_NUMERIC_CODE = {
  'en-GB': CountryCode.GB,
  'en-US': CountryCode.US,
} as const;

/** By numeric ISO 4217 code. */
export const CURRENCY_ISO_TO_DEFAULT_CURRENCY: Record<number, Currency> = {
  826: Currency.GBP,
  840: Currency.USD,
  978: Currency.EUR,
};

export type PerCountry<T> = { [Key in CountryCode | 'fallback']?: T };

export const CountryUtils = {
  /** Returns a function that picks the country's own value from a map, or else the map's fallback, or else null. */
  select:
    (country: CountryCode | null | undefined) =>
    <T>(values: PerCountry<T>): T | null => {
      const own = country ? values[country] : undefined;
      return own === undefined ? (values.fallback ?? null) : own;
    },
};

/** The states that a US address can name, in the order in which forms list them. */
export const USState = {
  AL: 'Alabama',
  AK: 'Alaska',
  AZ: 'Arizona',
  AR: 'Arkansas',
  CA: 'California',
  CO: 'Colorado',
  CT: 'Connecticut',
  DE: 'Delaware',
  DC: 'District Of Columbia',
  FL: 'Florida',
  GA: 'Georgia',
  HI: 'Hawaii',
  ID: 'Idaho',
  IL: 'Illinois',
  IN: 'Indiana',
  IA: 'Iowa',
  KS: 'Kansas',
  KY: 'Kentucky',
  LA: 'Louisiana',
  ME: 'Maine',
  MD: 'Maryland',
  MA: 'Massachusetts',
  MI: 'Michigan',
  MN: 'Minnesota',
  MS: 'Mississippi',
  MO: 'Missouri',
  MT: 'Montana',
  NE: 'Nebraska',
  NV: 'Nevada',
  NH: 'New Hampshire',
  NJ: 'New Jersey',
  NM: 'New Mexico',
  NY: 'New York',
  NC: 'North Carolina',
  ND: 'North Dakota',
  OH: 'Ohio',
  OK: 'Oklahoma',
  OR: 'Oregon',
  PW: 'Palau',
  PA: 'Pennsylvania',
  RI: 'Rhode Island',
  SC: 'South Carolina',
  SD: 'South Dakota',
  TN: 'Tennessee',
  TX: 'Texas',
  UT: 'Utah',
  VT: 'Vermont',
  VA: 'Virginia',
  WA: 'Washington',
  WV: 'West Virginia',
  WI: 'Wisconsin',
  WY: 'Wyoming',
} as const;
export type USState = keyof typeof USState;
