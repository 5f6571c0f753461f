import { isAxiosError } from 'axios';
import { causeOf, type ErrorBody, textOf, toApiError } from '@/api/answers';
import { isUndecided } from '@/api/isUndecided';
import { PaymentFailedErrorCode, Status3ds } from '@/shared/domain/payment';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import type { PayNow3dsOutcome, ThreeDsResponse } from '@/state/spend/payNow/types';

const { CREATED, DECLINED, VOIDED, DISPUTED } = Status3ds;

const CLEAR: unknown[] = [CREATED, DECLINED, VOIDED, DISPUTED];

/** Whether a status says if the money was taken. A 4xx does too, since it refuses the payment. */
const isClear = (status: unknown) => CLEAR.includes(status) || /^4\d\d$/.test(`${status}`);

/**
 * Only answers with one of these statuses, in their body or as their HTTP status, hold a title and a message for the
 * customer. Those of gateways and frameworks have others or none, or an `error` that is a text. They speak to developers.
 */
const OWN: unknown[] = [...Object.values(Status3ds), 406];

const REASONS: unknown[] = Object.values(PaymentFailedErrorCode);

/** A refusal gives its reason either at the top level or in `error`, whichever call made the payment. */
type PaymentAnswer = Partial<ThreeDsResponse> & ErrorBody;

/** The status that counts. A refused payment isn't paid, whatever the refusal calls itself. */
export const statusOf = ({ status, httpStatus }: PaymentAnswer = {}) => httpStatus ?? status;

/** How a payment has ended, from an answer that asks for no further step. */
export function toOutcome(
  answer: PaymentAnswer = {},
  isUnknown = !isClear(statusOf(answer)),
): PayNow3dsOutcome {
  const { status, httpStatus, title, message, error } = answer;
  const end = statusOf(answer);
  const isOwn = typeof error !== 'string' && (OWN.includes(status) || OWN.includes(httpStatus));
  const told = isOwn ? { title, message } : {};
  // Other errors of a failing server aren't shown, since they don't say what became of the customer's money.
  const refusal = !isUnknown || REASONS.includes(error?.errorCode) ? error : undefined;
  return {
    status: end === undefined ? undefined : `${end}`,
    title: textOf(told.title),
    message: textOf(told.message) ?? textOf(refusal?.displayMessage),
    errorCode: refusal?.errorCode,
    isUnknown,
  };
}

/** Describes a failed payment call: `additionalData` says how the payment ended, and `cause` what failed. */
export function toPaymentError(error: unknown): ApiErrorPayload {
  const { response } = isAxiosError<PaymentAnswer>(error) ? error : {};
  const isUnknown = !response || isUndecided(error);
  // A failing server may name a status of the payment, but that doesn't count.
  const answer = isUnknown
    ? { error: response?.data?.error }
    : { ...response.data, httpStatus: response.status };
  const failure = toApiError(error, {
    ...causeOf(error),
    silent: true,
    additionalData: {
      ...toOutcome(answer, isUnknown),
      status: response && `${response.status}`,
    },
  });
  const { statusCode } = failure;
  // Each payment has a warning of its own, which names the status. A 401 is passed on, since it ends the session.
  return statusCode && statusCode !== 401
    ? { ...failure, statusCode: undefined, skipLogging: true }
    : failure;
}
