import { tz } from '@date-fns/tz';
import { format, isThisYear, parseISO } from 'date-fns';
import { CountryCode } from './country';

const utc = tz('UTC');
const newYork = tz('America/New_York');

/** The moment of a date text, in the time zone in which the customer reads it: New York's in the US, else the device's. */
export function toCustomerDate(dateText: string, country: CountryCode): Date {
  return country === CountryCode.US ? newYork(parseISO(dateText, { in: utc })) : parseISO(dateText);
}

/** US dates carry the stamp EST, in summer too. */
export function formatCustomerDate(dateText: string, country: CountryCode, pattern: string): string {
  const stamp = country === CountryCode.US ? ' EST' : '';
  return format(toCustomerDate(dateText, country), pattern) + stamp;
}

/** Tuesday, 05 Mar 2024 14:07 */
export function formatTransactionSummaryDate(dateText: string, country: CountryCode): string {
  return formatCustomerDate(dateText, country, 'eeee, dd MMM yyyy HH:mm');
}

/** 05 Mar, with the year unless it is this one */
export function formatTransactionScheduleDate(dateText: string, country: CountryCode): string {
  return formatCustomerDate(dateText, country, isThisYear(parseISO(dateText)) ? 'dd MMM' : 'dd MMM yyyy');
}

/** 05/03/24; in the US 03/05/24 EST */
export function formatShortDate(dateText: string, country: CountryCode): string {
  return formatCustomerDate(dateText, country, country === CountryCode.US ? 'MM/dd/yy' : 'dd/MM/yy');
}

export { formatShortDate as formatDate };
