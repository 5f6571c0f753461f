import { tz, tzOffset } from '@date-fns/tz';
import { format, isThisYear, parseISO } from 'date-fns';
import { CountryCode } from './country';

const utc = tz('UTC');
const NEW_YORK = 'America/New_York';
const newYork = tz(NEW_YORK);

/** Like `parseISO`, but many times faster: long lists have thousands of dates to read at once. */
export function readDate(dateText: string): Date {
  return new Date(dateText.includes('T') ? dateText : `${dateText}T00:00`);
}

export const isReadableDate = (dateText: string | null | undefined): dateText is string =>
  typeof dateText === 'string' && !Number.isNaN(readDate(dateText).getTime());

/** A text without a time, such as "2024-03-05", means that day in every time zone. */
const isDay = (dateText: string) => !dateText.includes('T');

/** The moment of a date text, in the time zone where the customer reads it: New York's in the US, else the device's. */
export function toCustomerDate(dateText: string, country: CountryCode): Date {
  if (country !== CountryCode.US) return readDate(dateText);
  return newYork(parseISO(dateText, { in: isDay(dateText) ? newYork : utc }));
}

/** The day key, such as "2024-03-05", of a date text where the customer reads it. */
export function toCustomerDay(dateText: string, country: CountryCode): string {
  if (isDay(dateText) || !isReadableDate(dateText)) return dateText;
  if (country !== CountryCode.US) {
    const moment = readDate(dateText);
    return dayOf(moment, -moment.getTimezoneOffset());
  }
  const moment = new Date(OFFSET.test(dateText) ? dateText : `${dateText}Z`);
  return dayOf(moment, tzOffset(NEW_YORK, moment));
}

const OFFSET = /(Z|[+-]\d\d:?\d\d)$/;

/** The offset from universal time is in minutes. */
const dayOf = (moment: Date, offset: number) =>
  new Date(moment.getTime() + offset * 60_000).toISOString().slice(0, 10);

/** US dates end in "EST", even in summer. A date that can't be read gives an empty text. */
export function formatCustomerDate(dateText: string, country: CountryCode, pattern: string): string {
  if (!isReadableDate(dateText)) return '';
  const stamp = country === CountryCode.US ? ' EST' : '';
  return format(toCustomerDate(dateText, country), pattern) + stamp;
}

/** A day in digits: 05/03/2024, in the US 03/05/2024. */
export const digitsPattern = (country: CountryCode) =>
  country === CountryCode.US ? 'MM/dd/yyyy' : 'dd/MM/yyyy';

/** Tuesday, 05 Mar 2024 14:07 */
export function formatTransactionSummaryDate(dateText: string, country: CountryCode): string {
  return formatCustomerDate(dateText, country, 'eeee, dd MMM yyyy HH:mm');
}

/** 05 Mar, with the year unless it is the current year */
export function formatTransactionScheduleDate(dateText: string, country: CountryCode): string {
  if (!isReadableDate(dateText)) return '';
  return formatCustomerDate(dateText, country, isThisYear(parseISO(dateText)) ? 'dd MMM' : 'dd MMM yyyy');
}

/** 05/03/24; in the US 03/05/24 EST */
export function formatShortDate(dateText: string, country: CountryCode): string {
  return formatCustomerDate(dateText, country, country === CountryCode.US ? 'MM/dd/yy' : 'dd/MM/yy');
}

export { formatShortDate as formatDate };
