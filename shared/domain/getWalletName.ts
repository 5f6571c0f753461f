import type { WalletService } from '@/platform/deviceWalletTypes';

/** Gives a wallet's two names, such as "Apple Pay" and "Apple". */
export function getWalletName(kind: WalletService) {
  const serviceUpp = kind.charAt(0).toUpperCase() + kind.slice(1);
  return { wallet: `${serviceUpp} Pay`, serviceUpp };
}
