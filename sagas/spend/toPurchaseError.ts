import { toApiError } from '@/api/answers';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { refusalOf } from '../refusalOf';

/** The purchase journey itself tells the customer about the failure, so this error shows no toast. */
export function toPurchaseError(error: unknown, additionalData: Record<string, unknown>) {
  return toApiError(error, {
    message: callConfig.formatMessage(commonMessages.genericErrorMessage),
    silent: true,
    errorCode: refusalOf(error)?.errorCode,
    additionalData,
  });
}
