import { AxiosError, type AxiosResponse, isAxiosError, isCancel } from 'axios';
import type { ApiErrorPayload } from '@/shared/store/apiAction';

/** How the back end wraps most of its results. */
export interface Envelope<T> {
  data: T;
}

export interface ErrorBody {
  error?: { displayMessage?: string; errorCode?: string; additionalInfo?: string };
}

/** The call wrapper hands some answers back without success; whoever changes something must not take them for one. */
export function ensureOk<T>(answer: AxiosResponse<T>): AxiosResponse<T> {
  if (answer.status >= 200 && answer.status < 300) return answer;
  throw new AxiosError(
    `Request failed with status code ${answer.status}`,
    AxiosError.ERR_BAD_REQUEST,
    answer.config,
    answer.request,
    answer,
  );
}

/**
 * What the error action of an operation carries: the back end's own text for the customer where it sent one. What a
 * sign-out has cut off is nobody's concern any more.
 */
export function toApiError(error: unknown, extra: Partial<ApiErrorPayload> = {}): ApiErrorPayload {
  const response = isAxiosError<ErrorBody>(error) ? error.response : undefined;
  const message = response?.data?.error?.displayMessage ?? (error instanceof Error ? error.message : '');
  const isCutOff = isCancel(error);
  return {
    message,
    statusCode: response?.status,
    ...(isCutOff && { silent: true, skipLogging: true }),
    ...extra,
  };
}
