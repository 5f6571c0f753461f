import { format, isValid, parse } from 'date-fns';
import type { CountryCode } from '@/shared/domain/country';
import { digitsPattern } from '@/shared/domain/dates';

/** Undefined for a day that doesn't exist, such as 31 February. */
export function readBirthday(typed: string, countryCode: CountryCode): Date | undefined {
  if (!/^\d\d\/\d\d\/\d{4}$/.test(typed)) return undefined;
  const day = parse(typed, digitsPattern(countryCode), new Date(0));
  return isValid(day) ? day : undefined;
}

/** Turns "1990-12-31" into the date as the customer would type it. A time of day after it is ignored. */
export function writeBirthday(day: string, countryCode: CountryCode): string {
  const date = parse(day.slice(0, 10), 'yyyy-MM-dd', new Date(0));
  return isValid(date) ? format(date, digitsPattern(countryCode)) : '';
}
