import type { ImageSourcePropType } from 'react-native';
import { appleLogo, googleLogo, samsungPay } from './images';

const WALLET_IMAGES: Record<string, ImageSourcePropType> = { google: googleLogo, samsung: samsungPay };

export function getWalletImage(wallet: string): ImageSourcePropType {
  return WALLET_IMAGES[wallet] ?? appleLogo;
}
