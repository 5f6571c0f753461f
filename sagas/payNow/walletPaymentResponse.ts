import type { WalletPaymentResponse } from '@/platform/deviceWalletTypes';
import { ddError } from '@/services/logging';

/** Puts the wallet's answer into the form that the back end takes. Null if the answer can't be read. */
export function normalizeWalletPaymentResponse<Response extends Partial<WalletPaymentResponse>>(
  response: Response,
) {
  try {
    const { paymentData, transactionId } = response.token ?? {};
    const token = { paymentData: JSON.parse(paymentData ?? ''), transactionIdentifier: transactionId };
    return { ...response, token };
  } catch (error) {
    ddError('Pay Now: error during wallet payment response parse', { error });
    return null;
  }
}
