import { isAxiosError } from 'axios';

/** Nobody knows whether the back end has done what it was asked for. */
export const isUndecided = (error: unknown): boolean =>
  isAxiosError(error) && (error.response?.status ?? 500) >= 500;
