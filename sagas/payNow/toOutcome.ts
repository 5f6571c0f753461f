import { isAxiosError } from 'axios';
import { causeOf, type ErrorBody, textOf, toApiError } from '@/api/answers';
import { isUndecided } from '@/api/isUndecided';
import { PaymentFailedErrorCode, Status3ds } from '@/shared/domain/payment';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import type { PayNow3dsOutcome, ThreeDsResponse } from '@/state/spend/payNow/types';
import { isUnclear } from '../submitToVault';

/** After these statuses the money may have been taken or not. */
const UNKNOWN: (string | number | undefined)[] = [undefined, '', Status3ds.CREATING, Status3ds.PENDING];

/** A refusal gives its reason either at the top level or in `error`, whichever call made the payment. */
type PaymentAnswer = Partial<ThreeDsResponse> & ErrorBody;

const REASONS: (string | undefined)[] = Object.values(PaymentFailedErrorCode);

/** How a payment has ended, from an answer that asks for no further step. */
export function toOutcome(
  answer: PaymentAnswer = {},
  isUnknown = UNKNOWN.includes(answer.status) || isUnclear(answer.status),
): PayNow3dsOutcome {
  const { status, title, message, code, error } = answer;
  // The error text of a failing server isn't shown, since it doesn't say what became of the customer's money.
  const refusal = !isUnknown || REASONS.includes(error?.errorCode) ? error : undefined;
  return {
    status: status === undefined ? undefined : String(status),
    title,
    message: textOf(message) ?? textOf(refusal?.displayMessage),
    errorCode: code ?? refusal?.errorCode,
    isUnknown,
  };
}

/** Describes a failed payment call: `additionalData` says how the payment ended, and `cause` what failed. */
export function toPaymentError(error: unknown): ApiErrorPayload {
  const { response } = isAxiosError<PaymentAnswer>(error) ? error : {};
  const isUnknown = !response || isUndecided(error);
  const failure = toApiError(error, {
    ...causeOf(error),
    silent: true,
    additionalData: {
      ...toOutcome(response?.data || {}, isUnknown),
      status: response && `${response.status}`,
    },
  });
  const { statusCode } = failure;
  // Each payment has a warning of its own, which names the status. A 401 is passed on, since it ends the session.
  return statusCode && statusCode !== 401
    ? { ...failure, statusCode: undefined, skipLogging: true }
    : failure;
}
