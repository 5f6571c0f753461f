import { isAxiosError } from 'axios';
import { isWebPage } from './webPages';

/** Whether the back end may have done what it was asked for in spite of this failure. */
export const isUndecided = (error: unknown): boolean =>
  isAxiosError(error) && ((error.response?.status ?? 500) >= 500 || isWebPage(error.response?.data));
