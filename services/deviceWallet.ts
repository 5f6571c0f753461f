import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { ddError, ddInfo, ddWarn } from './logging';

/**
 * Starts to connect the app to the phone's wallets, without waiting for the result, which is logged. Every environment
 * uses the Apple Pay merchant of production.
 */
export function preparePushProvisioning() {
  const { APPLE_PAY_MERCHANT_SUFFIX: applePayMerchantSuffix } = PRODUCTION_ENV;
  DeviceWalletSDK.prepare(
    { applePayMerchantSuffix },
    {
      onInfo: (text) => ddInfo(`DeviceWalletSDK: ${text}`),
      onWarn: (text) => ddWarn(`DeviceWalletSDK: ${text}`),
      onError: (text) =>
        ddError('DeviceWalletSDK', {
          message: `Failed with message: ${text}`,
          error: { message: text, name: '' },
          context: { type: 'DeviceWalletSDK Error' },
        }),
    },
  );
}
