import { toApiError } from '@/api/answers';
import { refusalOf } from './refusalOf';

const WRONG_CODE = '406';

/** A code that was typed wrong is told by the code screen, and by a toast elsewhere. */
export function toCodeError(error: unknown, silent: boolean, isRefused = false) {
  const isWrongOTP = isRefused || refusalOf(error)?.errorCode === WRONG_CODE;
  return toApiError(error, { ...(isWrongOTP && { silent }), additionalData: { isWrongOTP } });
}
