import { toApiError } from '@/api/answers';
import { refusalOf } from './refusalOf';

const WRONG_CODE = '406';

/** `silent` counts only if the code was wrong: a screen that says so itself needs no toast. */
export function toCodeError(error: unknown, silent: boolean, isRefused = false) {
  const isWrongOTP = isRefused || refusalOf(error)?.errorCode === WRONG_CODE;
  return toApiError(error, { ...(isWrongOTP && { silent }), additionalData: { isWrongOTP } });
}
