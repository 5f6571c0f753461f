import { callConfig } from '@/i18n/callConfig';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { ddError } from '@/services/logging';
import type { EWalletDto, PaymentOrder } from '@/state/spend/payNow/types';
import { messages } from './messages';
import { normalizeWalletPaymentResponse } from './walletPaymentResponse';

/** Asks the customer to allow this payment in their wallet. Gives `not allowed` if they decline. */
export async function askWallet({
  amount,
  currency,
}: PaymentOrder): Promise<EWalletDto | 'not allowed' | 'failed'> {
  try {
    const response = await DeviceWalletSDK.paymentService.requestPayment({
      total: amount,
      totalLabel: callConfig.formatMessage(messages.walletTotal),
      countryCode: 'GB',
      currencyCode: currency,
    });
    if (!response) return 'not allowed';
    const ewalletPaymentObj = normalizeWalletPaymentResponse(response);
    return ewalletPaymentObj ? { ewallet: true, ewalletType: 'applepay', ewalletPaymentObj } : 'failed';
  } catch (error) {
    ddError('Pay Now: error during wallet payment', { error });
    return 'failed';
  }
}
