import { isAxiosError } from 'axios';
import { type ErrorBody, toApiError } from '@/api/answers';
import { PaymentFailedErrorCode, Status3ds } from '@/shared/domain/payment';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import type { PayNow3dsOutcome, ThreeDsResponse } from '@/state/spend/payNow/types';
import { isUndecided } from '../isUndecided';

/** After these the money may have been taken or not. -1 is the vault's. */
const UNKNOWN: (string | number | undefined)[] = [undefined, '', -1, Status3ds.CREATING, Status3ds.PENDING];

/** A refusal speaks in one of two ways, whichever road the payment took. */
type PaymentAnswer = Partial<ThreeDsResponse> & ErrorBody;

const REASONS: (string | undefined)[] = Object.values(PaymentFailedErrorCode);

/** How a payment has ended whose answer asks for nothing more. */
export function toOutcome(
  answer: PaymentAnswer = {},
  isUnknown = UNKNOWN.includes(answer.status),
): PayNow3dsOutcome {
  const { status, title, message, code, error } = answer;
  // What a broken back end says about itself tells the customer nothing about their money.
  const refusal = !isUnknown || REASONS.includes(error?.errorCode) ? error : undefined;
  return {
    status: status === undefined ? undefined : String(status),
    title,
    message: message ?? refusal?.displayMessage,
    errorCode: code ?? refusal?.errorCode,
    isUnknown,
  };
}

/** The error action of a payment's call carries how the payment has ended with it, and what failed. */
export function toPaymentError(error: unknown): ApiErrorPayload {
  const { response } = isAxiosError<PaymentAnswer>(error) ? error : {};
  const outcome = toOutcome(response?.data || {}, !response || isUndecided(error));
  return toApiError(error, {
    cause: error instanceof Error ? error.message : undefined,
    silent: true,
    additionalData: { ...outcome, status: undefined },
  });
}
