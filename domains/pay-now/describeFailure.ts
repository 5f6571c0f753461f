import { PaymentFailedErrorCode } from '@/shared/domain/payment';
import type { PayNow3dsOutcome } from '@/state/spend/payNow/types';
import type { TextValue } from '@/ui/text/TextValue';
import { outcomeMessages as messages } from './messages';

const TITLES: Partial<Record<string, TextValue>> = {
  [PaymentFailedErrorCode.INSUFFICIENT_FUNDS]: messages.insufficientFundsTitle,
  [PaymentFailedErrorCode.TOO_MANY_ATTEMPTS]: messages.tooManyAttemptsTitle,
};

/** What the customer is told if a payment failed, or if nobody knows whether it went through. */
export function describeFailure(outcome: PayNow3dsOutcome): { title: TextValue; message: TextValue } {
  const { errorCode, title } = outcome;
  const known = errorCode ? TITLES[errorCode] : title;
  return { title: known || messages.generalErrorMessage, message: explain(outcome) };
}

function explain({ cantPayEarly, walletError, message, isUnknown, errorCode }: PayNow3dsOutcome): TextValue {
  if (cantPayEarly) return messages.cantPayOffEarly;
  if (walletError) return messages.pleaseContactSupport;
  if (message) return decode(message);
  return isUnknown && !errorCode ? messages.unknownOutcome : messages.paymentError;
}

/** The back end sends some of its texts percent-encoded. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
