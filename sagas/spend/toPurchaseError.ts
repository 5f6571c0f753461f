import { toApiError } from '@/api/answers';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { refusalOf } from '../refusalOf';

/** The purchase journey itself tells the customer about the failure, so this error shows no toast. */
export function toPurchaseError(error: unknown, additionalData: Record<string, unknown>) {
  const errorCode = refusalOf(error)?.errorCode;
  const failure = toApiError(error, { silent: true, errorCode, additionalData });
  const message = callConfig.formatMessage(commonMessages.genericErrorMessage);
  // The log gets what the back end has said, if it has said anything.
  return { ...failure, message, cause: failure.cause ?? failure.message };
}
