import { format, isValid, parse } from 'date-fns';
import { CountryCode } from '@/shared/domain/country';

/** How a birthday is typed. It is a day, wherever it is read. */
const patternOf = (countryCode: CountryCode) =>
  countryCode === CountryCode.US ? 'MM/dd/yyyy' : 'dd/MM/yyyy';

/** Nothing for a day that there never was. */
export function readBirthday(typed: string, countryCode: CountryCode): Date | undefined {
  if (!/^\d\d\/\d\d\/\d{4}$/.test(typed)) return undefined;
  const day = parse(typed, patternOf(countryCode), new Date(0));
  return isValid(day) ? day : undefined;
}

/** "1990-12-31" as it would be typed. The back end may send a time of day with it, which means nothing. */
export function writeBirthday(day: string, countryCode: CountryCode): string {
  const date = parse(day.slice(0, 10), 'yyyy-MM-dd', new Date(0));
  return isValid(date) ? format(date, patternOf(countryCode)) : '';
}
