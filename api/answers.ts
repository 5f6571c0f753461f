import { AxiosError, type AxiosResponse, isAxiosError, isCancel } from 'axios';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import type { ApiErrorPayload } from '@/shared/store/apiAction';

/** How the back end wraps most of its results. */
export interface Envelope<T> {
  data: T;
}

export interface ErrorBody {
  error?: { displayMessage?: string; errorCode?: string; additionalInfo?: string };
}

/** Throws if `runSagaApi` has returned a refusal, so that nobody takes it for a success. */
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

/** What the back end tells the customer, if it tells anything. */
export const textOf = (text: unknown): string | undefined =>
  (typeof text === 'string' && text.trim()) || undefined;

/** What gateways say in `message` when they refuse a call. */
const GATEWAY_WORDS = [
  'api rate limit exceeded',
  'bad request',
  'forbidden',
  'limit exceeded',
  'missing authentication token',
  'not found',
  'too many requests',
  'unauthorized',
];

/**
 * Why the back end refused a call, in its words for the customer. Some calls have them in `message`, but there gateways
 * and frameworks write to developers. Theirs come with a server error, with a code, or with an `error` that is a text.
 */
export function reasonIn(body: unknown, isServerError: boolean): string | undefined {
  const { error, message, code, statusCode } = (body || {}) as ErrorBody & Record<string, unknown>;
  const isTechnical =
    isServerError ||
    typeof error === 'string' ||
    (code ?? statusCode) !== undefined ||
    GATEWAY_WORDS.includes(`${message}`.toLowerCase());
  return textOf(error?.displayMessage) ?? (isTechnical ? undefined : textOf(message));
}

/** For the log: what failed, in the program's own words, and where. */
export const causeOf = (error: unknown): Pick<ApiErrorPayload, 'cause' | 'stack'> =>
  error instanceof Error ? { cause: error.message, stack: error.stack } : {};

/**
 * What the error action of an operation carries: the back end's own text for the customer where it sent one, else a
 * sentence of ours. A call that a sign-out has cut off is neither shown nor logged. The status 401 ends the session, so
 * it is passed on only where a token was refused.
 */
export function toApiError(error: unknown, extra: Partial<ApiErrorPayload> = {}): ApiErrorPayload {
  const response = isAxiosError<ErrorBody>(error) ? error.response : undefined;
  const told = textOf(response?.data?.error?.displayMessage);
  const isCutOff = isCancel(error);
  const isNobodys = response?.status === 401 && !response.config.headers.has('Authorization');
  return {
    ...(told ? { message: told } : inOurWords(error)),
    statusCode: isNobodys ? undefined : response?.status,
    ...(isCutOff && { silent: true, skipLogging: true }),
    ...extra,
  };
}

/** The customer reads a sentence of ours. The error's own message is for the log. */
function inOurWords(error: unknown) {
  const isUnanswered = isAxiosError(error) && !error.response;
  const { noConnection, genericErrorMessage } = commonMessages;
  return {
    message: callConfig.formatMessage(isUnanswered ? noConnection : genericErrorMessage),
    ...causeOf(error),
  };
}
