const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** Times are kept and sent as ISO 8601 texts in UTC. Their order as texts is their order in time. */
export type Time = string;

export const timeOf = (date: Date): Time => date.toISOString();

export const addHours = (time: Time, hours: number): Time =>
  timeOf(new Date(Date.parse(time) + hours * HOUR));

export const addDays = (time: Time, days: number): Time => timeOf(new Date(Date.parse(time) + days * DAY));

/** The same day of a later month, or that month's last day. */
export function addMonths(time: Time, months: number): Time {
  const date = new Date(time);
  const day = date.getUTCDate();
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() + months);
  const last = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate();
  date.setUTCDate(Math.min(day, last));
  return timeOf(date);
}

/** The given hour, in UTC, on the day of `time`. */
export const atHour = (time: Time, hour: number): Time => `${dayOf(time)}T${twoDigits(hour)}:00:00.000Z`;

/** A date without a time, such as "2024-03-05". It means the same day in every time zone. */
export type Day = string;

export const dayOf = (time: Time): Day => time.slice(0, 10);

const twoDigits = (value: number): string => String(value).padStart(2, '0');
