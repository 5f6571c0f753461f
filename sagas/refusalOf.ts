import { isAxiosError } from 'axios';
import type { ErrorBody } from '@/api/answers';

/** What the back end said when it refused a request. */
export function refusalOf(error: unknown) {
  return isAxiosError<ErrorBody>(error) ? error.response?.data?.error : undefined;
}
