import { isAxiosError } from 'axios';
import { isWebPage } from './webPages';

/** Whether the back end may have done what it was asked for in spite of this failure. */
export function isUndecided(error: unknown): boolean {
  if (!isAxiosError(error)) return false;
  const { status = 500, data } = error.response ?? {};
  // A 401 refuses the token, even if it comes with a web page.
  return status >= 500 || (status !== 401 && isWebPage(data));
}
