import type { ActionPayload } from './notificationAction';

/** Reads "|open-retailer-page|retailerId|42": the first character separates the id, the keys and their values. */
export function parseFlatFormatActionString(text: string): ActionPayload | Error {
  const separator = text.charAt(0);
  if (!separator) return new Error('Separator is falsy');
  if (/[A-Za-z0-9]/.test(separator)) return new Error('Separator token is not allowed');
  const [id = '', ...pieces] = text.slice(1).split(separator);
  if (!pieces.length) return { id };
  const keys = pieces.filter((_, index) => index % 2 === 0);
  const values = pieces.filter((_, index) => index % 2 === 1);
  return { id, params: Object.fromEntries(values.map((value, index) => [String(keys[index]), value])) };
}
