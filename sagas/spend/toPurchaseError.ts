import { textOf, toApiError } from '@/api/answers';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { refusalOf } from '../refusalOf';

/**
 * The purchase journey itself tells the customer about the failure, so this error shows no toast. In
 * `additionalData.reason` it finds the back end's text for the customer, if there is one.
 */
export function toPurchaseError(error: unknown, additionalData: Record<string, unknown>) {
  const { displayMessage, errorCode } = refusalOf(error) ?? {};
  const reason = textOf(displayMessage);
  const failure = toApiError(error, {
    silent: true,
    errorCode,
    additionalData: { ...additionalData, reason },
  });
  const message = callConfig.formatMessage(commonMessages.genericErrorMessage);
  return { ...failure, message, cause: reason ?? failure.cause };
}
